/*
 * Draws ranges of quads from one vertex stream, through a list of triangle indices that is made
 * once and never changes. Upload must come before Draw, whose range counts in quads, not corners.
 */
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Quads on the graphics card, for one frame.</summary>
internal sealed unsafe class QuadBuffer : IDisposable
{
    /// <summary>Two triangles each, whose corners are numbered in 16 bits.</summary>
    private const int MostAtOnce = 16384;

    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly uint _triangles;
    private readonly VertexStream<Quad> _corners = new();

    public QuadBuffer()
    {
        var triangles = new ushort[MostAtOnce * 6];
        ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
        // Quad 1 gets 4, 5, 6, 4, 6, 7. The last quad ends at corner 16384 * 4 - 1 = 65535, the
        // highest number a ushort can hold.
        for (var i = 0; i < triangles.Length; i++)
            triangles[i] = (ushort)(i / 6 * 4 + order[i % 6]);
        Rlgl.EnableVertexArray(_array);
        // The vertex array remembers the index buffer that is bound while it is enabled, so Draw
        // doesn't bind it again.
        fixed (ushort* data = triangles)
            _triangles = Rlgl.LoadVertexBufferElement(data, triangles.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    public void Upload(ReadOnlySpan<Quad> quads) => _corners.Write(quads);

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.EnableVertexBuffer(_corners.Id);
        for (; count > 0; first += MostAtOnce, count -= MostAtOnce)
        {
            // The indices start at 0 in each batch, so the attributes move forward instead: 40000
            // quads are drawn as 16384, 16384 and 7232.
            var at = first * sizeof(Quad);
            Rlgl.SetVertexAttribute(0, 3, OpenGl.Float, false, sizeof(Quad.Corner), at);
            Rlgl.SetVertexAttribute(1, 2, OpenGl.Float, false, sizeof(Quad.Corner), at + 12);
            Rlgl.SetVertexAttribute(2, 4, OpenGl.Byte, true, sizeof(Quad.Corner), at + 20);
            for (uint i = 0; i < 3; i++)
                Rlgl.EnableVertexAttribute(i);
            Rlgl.DrawVertexArrayElements(0, Math.Min(count, MostAtOnce) * 6, null);
        }

        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_triangles);
        _corners.Dispose();
    }
}
