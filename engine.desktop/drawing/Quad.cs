/*
 * Holds four corners in a row, 24 bytes each and 96 for the whole quad, so that QuadBuffer can
 * upload quads as they are and find position, source and colour at the fixed offsets 0, 12 and 20.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>A flat piece of a picture in the scene.</summary>
[InlineArray(4)]
internal struct Quad
{
    private Corner _first;

    /// <summary>
    /// Here x and y reach from the middle to the edges, so a quad 2 wide needs an x of length 1.
    /// The source holds two opposite corners, not a corner and a size.
    /// </summary>
    public Quad(Vector3 middle, Vector3 x, Vector3 y, Vector4 source, uint color)
    {
        this[0] = new Corner(middle - x - y, new Vector2(source.X, source.Y), color);
        this[1] = new Corner(middle - x + y, new Vector2(source.X, source.W), color);
        this[2] = new Corner(middle + x + y, new Vector2(source.Z, source.W), color);
        this[3] = new Corner(middle + x - y, new Vector2(source.Z, source.Y), color);
    }

    /// <summary>Creates it from its corners, in order around the edge.</summary>
    public Quad(Corner a, Corner b, Corner c, Corner d) => (this[0], this[1], this[2], this[3]) = (a, b, c, d);

    [StructLayout(LayoutKind.Sequential)]
    public struct Corner(Vector3 position, Vector2 source, uint color)
    {
        public Vector3 Position = position;
        public Vector2 Source = source;
        public uint Color = color;
    }
}
