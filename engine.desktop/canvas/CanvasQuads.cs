using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The rectangles of a frame, in the order of drawing, and their buffer on the graphics card.</summary>
internal sealed unsafe class CanvasQuads : IDisposable
{
    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly VertexStream<CanvasQuad> _buffer = new();
    private CanvasQuad[] _quads = new CanvasQuad[1024];

    public int Count { get; private set; }

    public void Clear() => Count = 0;

    public ref CanvasQuad Add()
    {
        if (Count == _quads.Length)
            Array.Resize(ref _quads, Count * 2);
        ref var quad = ref _quads[Count++];
        quad = default;
        return ref quad;
    }

    public void Upload() => _buffer.Write(_quads.AsSpan(0, Count));

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.EnableVertexBuffer(_buffer.Id);
        // There is no "first instance" in this version of OpenGL: the attributes are moved instead.
        var at = first * sizeof(CanvasQuad);
        for (uint i = 0; i < 12; i++)
        {
            var isColor = i is >= 6 and <= 8;
            var size = i >= 10 ? 3 : 4;
            Rlgl.SetVertexAttribute(i, size, isColor ? OpenGl.Byte : OpenGl.Float, isColor, sizeof(CanvasQuad), at);
            Rlgl.SetVertexAttributeDivisor(i, 1);
            Rlgl.EnableVertexAttribute(i);
            at += isColor ? 4 : size * 4;
        }

        Rlgl.DrawVertexArrayInstanced(0, 6, count);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        _buffer.Dispose();
    }
}
