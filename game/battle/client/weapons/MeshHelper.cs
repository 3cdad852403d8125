namespace Vortane.Core.Battle.Client;

/// <summary>Room for building meshes, one for each world, so that no builder needs its own.</summary>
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
