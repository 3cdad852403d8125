using System.Buffers;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A mesh on the graphics card, drawn as often as there are instances. Uploaded anew when it has changed.</summary>
internal sealed unsafe class GpuMesh(Mesh mesh, int number) : IDisposable
{
    private readonly WeakReference<Mesh> _mesh = new(mesh);
    private readonly uint _array = Rlgl.LoadVertexArray();
    private uint _corners, _triangles;
    private int _version = -1, _count;

    /// <summary>Meshes are drawn in this order, so that equal ones come together.</summary>
    public int Number => number;

    /// <summary>Whether the engine's mesh has been garbage-collected.</summary>
    public bool IsOrphaned => !_mesh.TryGetTarget(out _);

    public void Update(Mesh mesh)
    {
        if (_version == mesh.Version)
            return;
        _version = mesh.Version;
        _count = mesh.Triangles.Length;
        Free();
        const int stride = 12;
        // The array is pooled, because some meshes change in every frame, such as the area at which a hero aims.
        var data = ArrayPool<float>.Shared.Rent(mesh.Vertices.Length * stride);
        for (var i = 0; i < mesh.Vertices.Length; i++)
        {
            var corner = data.AsSpan(i * stride, stride);
            mesh.Vertices[i].CopyTo(corner);
            (i < mesh.Normals.Length ? mesh.Normals[i] : Vector3.UnitY).CopyTo(corner[3..]);
            var color = i < mesh.Colors.Length ? mesh.Colors[i] : Color.White;
            (corner[6], corner[7], corner[8], corner[9]) = (color.R, color.G, color.B, color.A);
            (i < mesh.Uv.Length ? mesh.Uv[i] : Vector2.Zero).CopyTo(corner[10..]);
        }

        Rlgl.EnableVertexArray(_array);
        fixed (float* corners = data)
            _corners = Rlgl.LoadVertexBuffer(corners, mesh.Vertices.Length * stride * sizeof(float), false);
        ArrayPool<float>.Shared.Return(data);
        Attribute(0, 3, stride, 0);
        Attribute(1, 3, stride, 3);
        Attribute(2, 4, stride, 6);
        Attribute(3, 2, stride, 10);
        for (uint i = 0; i < Instance.Attributes; i++)
        {
            Rlgl.EnableVertexAttribute(4 + i);
            Rlgl.SetVertexAttributeDivisor(4 + i, 1);
        }

        fixed (ushort* triangles = mesh.Triangles)
            _triangles = Rlgl.LoadVertexBufferElement(triangles, mesh.Triangles.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Draws a run of the instances in a buffer.</summary>
    public void Draw(uint instances, int first, int count)
    {
        if (_count == 0)
            return;
        Rlgl.EnableVertexArray(_array);
        // There is no "first instance" in this version of OpenGL: the attributes are moved instead.
        Rlgl.EnableVertexBuffer(instances);
        for (uint i = 0; i < Instance.Attributes; i++)
            Rlgl.SetVertexAttribute(4 + i, 4, OpenGl.Float, false, sizeof(Instance), first * sizeof(Instance) + (int)i * 16);
        Rlgl.DrawVertexArrayElementsInstanced(0, _count, null, count);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Free();
        Rlgl.UnloadVertexArray(_array);
    }

    private static void Attribute(uint index, int size, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(index, size, OpenGl.Float, false, stride * sizeof(float), offset * sizeof(float));
        Rlgl.EnableVertexAttribute(index);
    }

    private void Free()
    {
        if (_corners == 0)
            return;
        Rlgl.UnloadVertexBuffer(_corners);
        Rlgl.UnloadVertexBuffer(_triangles);
        _corners = _triangles = 0;
    }
}
