using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The rectangles of a frame, in the order of drawing, and their buffer on the graphics card.</summary>
internal sealed unsafe class CanvasQuads : IDisposable
{
    private const int Float = 0x1406, Byte = 0x1401;

    private readonly uint _array = Rlgl.LoadVertexArray();
    private CanvasQuad[] _quads = new CanvasQuad[1024];
    private uint _buffer;
    private int _bufferSize;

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

    public void Upload()
    {
        if (_bufferSize < _quads.Length)
        {
            if (_buffer != 0)
                Rlgl.UnloadVertexBuffer(_buffer);
            _bufferSize = _quads.Length;
            _buffer = Rlgl.LoadVertexBuffer(null, _bufferSize * sizeof(CanvasQuad), true);
        }

        fixed (CanvasQuad* quads = _quads)
            Rlgl.UpdateVertexBuffer(_buffer, quads, Count * sizeof(CanvasQuad), 0);
    }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.EnableVertexBuffer(_buffer);
        // There is no "first instance" in this version of OpenGL: the attributes are moved instead.
        var at = first * sizeof(CanvasQuad);
        for (uint i = 0; i < 12; i++)
        {
            var isColor = i is >= 6 and <= 8;
            var size = i >= 10 ? 3 : 4;
            Rlgl.SetVertexAttribute(i, size, isColor ? Byte : Float, isColor, sizeof(CanvasQuad), at);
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
        if (_buffer != 0)
            Rlgl.UnloadVertexBuffer(_buffer);
    }
}
