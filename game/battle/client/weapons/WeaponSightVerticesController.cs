namespace Vortane.Core.Battle.Client;

/// <summary>Moves the outer edge of a sight back to the walls, in every frame.</summary>
public sealed class WeaponSightVerticesController(Mesh mesh, List<Vector3> vertices, List<Vector2> uvs, Transform transform, float raycastYOffset)
{
    private readonly Vector3 _raycastOffset = new(0, raycastYOffset, 0);
    private readonly List<VertexData> _vertexData = [];
    private readonly List<FarVertexData> _farVertexData = [];

    public void AddVertex(Vector3 position, Vector2 uv)
    {
        _vertexData.Add(new VertexData(vertices.Count));
        vertices.Add(position);
        uvs.Add(uv);
    }

    public void AddFarVertex(Vector3 closePosition, Vector3 farPosition, Vector2 uv)
    {
        _farVertexData.Add(new FarVertexData(vertices.Count, closePosition, farPosition, Vector3.Distance(closePosition, farPosition)));
        vertices.Add(farPosition);
        uvs.Add(uv);
    }

    public void Update()
    {
        var isChanged = false;
        foreach (var data in _farVertexData)
        {
            var (position, part) = Cut(data);
            var uv = mesh.Uv[data.Index] with { Y = part ?? mesh.Uv[data.Index].Y };
            if (mesh.Vertices[data.Index] == position && mesh.Uv[data.Index] == uv)
                continue;
            mesh.Vertices[data.Index] = position;
            mesh.Uv[data.Index] = uv;
            isChanged = true;
        }

        if (isChanged)
            mesh.Changed();
    }

    /// <returns>
    /// The position of the edge, and its share of the whole distance. Null leaves the share as it is: a wall is so near
    /// that nothing of the sight is left there.
    /// </returns>
    private (Vector3 Position, float? Part) Cut(FarVertexData data)
    {
        var physics = transform.World.Physics;
        var close = transform.PointToWorld(data.ClosePosition);
        var toClose = close - transform.Position;
        if (physics.Ray(transform.Position + _raycastOffset, toClose, toClose.Length(), out _, BattleLayers.Walls, hitTriggers: false))
            return (data.ClosePosition, null);
        if (!physics.Ray(close + _raycastOffset, transform.PointToWorld(data.FarPosition) - close, data.MaxLength, out var hit, BattleLayers.Walls, hitTriggers: false))
            return (data.FarPosition, 1);
        var position = transform.PointToLocal(hit.Point - _raycastOffset);
        return (position, Vector3.Distance(data.ClosePosition, position) / data.MaxLength);
    }

    private readonly record struct VertexData(int Index);

    /// <param name="MaxLength">Between the two positions.</param>
    private readonly record struct FarVertexData(int Index, Vector3 ClosePosition, Vector3 FarPosition, float MaxLength);
}
