namespace Vortane.Core.Battle.Client;

/// <summary>
/// Shows the player on the ground where the hero shoots: the sector of the weapon, cut off at walls. The second texture
/// coordinates of the mesh say how far along the sector a point is.
/// </summary>
public sealed class WeaponSight : SceneComponent
{
    private const int Capacity = 256;

    [Authored, Fill(From.Own)] private MeshRenderer _meshRenderer = null!;

    /// <summary>Degrees between two edges of the fan.</summary>
    [Authored] private float _meshAngleStep = 3;

    [Authored] private float _rootYOffset = 0.15f;

    /// <summary>The distance between the unit and the start of the fan.</summary>
    [Authored] private float _forwardOffset;

    /// <summary>How far the ends of the outer arc are moved inwards.</summary>
    [Authored] private float _convexityOutFactor = 0.015f;

    /// <summary>How far the middle of the inner arc is moved outwards.</summary>
    [Authored] private float _convexityInnerFactor = 0.015f;

    private readonly List<Vector3> _vertices = new(Capacity);
    private readonly List<Vector2> _uvs = new(Capacity);
    private WeaponSightVerticesController? _verticesController;
    private BattleUnitView _unitView = null!;

    public IRangeWeapon? RangeWeapon => _unitView.UnitNetwork?.RangeWeapon;

    public void Init(BattleUnitView unitView)
    {
        _unitView = unitView;
        Transform.LocalPosition = new Vector3(0, _rootYOffset, 0);
        Transform.LocalRotation = Quaternion.Identity;
        var mesh = new Mesh();
        var raycastYOffset = (unitView.UnitNetwork?.ShootPoint.Y ?? 0) - Transform.Position.Y;
        _verticesController = new(mesh, _vertices, _uvs, Transform, raycastYOffset);
        _vertices.Clear();
        _uvs.Clear();
        var triangles = World.Slot<MeshHelper>().TrianglesCache;
        triangles.Clear();
        DrawFan(_verticesController, triangles);
        mesh.Vertices = [.. _vertices];
        mesh.Uv = [.. _uvs];
        mesh.Triangles = [.. triangles];
        mesh.RecalculateNormals();
        mesh.RecalculateTangents();
        mesh.RecalculateBounds();
        _meshRenderer.Mesh = mesh;
    }

    public void SetActive(bool isActive) => SceneObject.Active = isActive;

    protected override void LateFrame() => _verticesController?.Update();

    private void DrawFan(WeaponSightVerticesController controller, List<ushort> triangles)
    {
        var half = RangeWeapon?.AttackAngle ?? 0;
        if (half <= 0)
            return;
        var apex = ShootingHelper.GetShootingProjectionStartPoint(RangeWeapon, Vector3.Zero, Vector3.UnitZ).Length();
        var shortStep = half % _meshAngleStep;
        var angle = -half;
        AddEdge(controller, angle, half, apex);
        while (angle < half)
        {
            // The first and the last step are shorter if the angle is no multiple of the step.
            var isShort = shortStep > 0 && (angle == -half || angle + _meshAngleStep > half);
            angle = Math.Min(half, angle + (isShort ? shortStep : _meshAngleStep));
            AddEdge(controller, angle, half, apex);
            var n = _vertices.Count;
            if (angle >= half)
                triangles.AddRange([(ushort)(n - 4), (ushort)(n - 3), (ushort)(n - 1), (ushort)(n - 1), (ushort)(n - 2), (ushort)(n - 4)]);
            else
                triangles.AddRange([(ushort)(n - 4), (ushort)(n - 3), (ushort)(n - 2), (ushort)(n - 3), (ushort)(n - 1), (ushort)(n - 2)]);
        }
    }

    private void AddEdge(WeaponSightVerticesController controller, float angle, float half, float apex)
    {
        var side = angle * angle / (half * half);
        var direction = Vector3.UnitZ.RotateY(angle);
        var origin = new Vector3(0, 0, -apex);
        var near = direction * ((apex + _forwardOffset) * (1 + _convexityInnerFactor * (1 - side))) + origin;
        var far = direction * ((apex + (RangeWeapon?.MaxDistance ?? 0)) * (1 - _convexityOutFactor * side)) + origin;
        var across = (angle + half) / (2 * half);
        controller.AddVertex(near, new Vector2(across, 0));
        controller.AddFarVertex(near, far, new Vector2(across, 1));
    }
}
