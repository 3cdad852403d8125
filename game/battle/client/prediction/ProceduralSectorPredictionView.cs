namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction.AffectArea;

/// <summary>A sector, drawn as a trapezoid: narrow at the unit, and as wide at its end as the sector.</summary>
public sealed class ProceduralSectorPredictionView : ProceduralMeshPredictionView
{
    private readonly Vector3[] _vertices = new Vector3[4];
    private readonly ushort[] _triangles = [0, 3, 2, 2, 1, 0];
    private readonly Vector2[] _uvs = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];
    private float _radiusTruncation;

    [field: Authored] public float Radius { get; set; } = 17;

    /// <summary>Degrees.</summary>
    [field: Authored] public float Angle { get; set; } = 17;

    [field: Authored] public float BaseWidth { get; set; } = 0.5f;

    [field: Authored] public Vector3 Offset { get; set; }

    /// <summary>An area that begins ahead of the unit only makes it longer: it always starts at the unit.</summary>
    public override void SetData(EffectAffectAreaData data)
    {
        _radiusTruncation = data.Offset.Z;
        Transform.LocalRotation *= Angles.FromEuler(new(0, data.Rotation, 0));
        (Radius, Angle) = (data.Radius, data.AngleWidth);
        Rebuild();
    }

    private void Rebuild()
    {
        var length = Radius + _radiusTruncation;
        var half = length * MathF.Tan(Angle / 2 * MathF.PI / 180);
        _vertices[0] = Offset - new Vector3(BaseWidth / 2, 0, 0);
        _vertices[1] = Offset + new Vector3(BaseWidth / 2, 0, 0);
        _vertices[2] = Offset + new Vector3(half, 0, length);
        _vertices[3] = Offset + new Vector3(-half, 0, length);
        (Mesh.Vertices, Mesh.Uv, Mesh.Triangles) = (_vertices, _uvs, _triangles);
        Mesh.RecalculateNormals();
        Mesh.RecalculateBounds();
        Mesh.RecalculateTangents();
        Mesh.Changed();
    }
}
