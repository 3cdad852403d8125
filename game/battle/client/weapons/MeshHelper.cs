namespace Vortane.Core.Battle.Client;

/// <summary>Shared buffers for building meshes, one set for each world.</summary>
public sealed class MeshHelper
{
    private const int Capacity = 1024;

    public List<Vector3> VerticesCache { get; } = new(Capacity);
    public List<ushort> TrianglesCache { get; } = new(Capacity);
    public List<Color> VerticesColorCache { get; } = new(Capacity);

    public void Clear()
    {
        VerticesCache.Clear();
        TrianglesCache.Clear();
        VerticesColorCache.Clear();
    }
}
