using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The data of a rectangle for the shader of the interface; canvas.vert explains the values.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct CanvasQuad
{
    public const float Box = 0, Picture = 1, Letter = 2;

    public Vector2 Origin, Right, Up, Size;
    public Vector4 Radii;
    public float Stroke, Softness, Turn, Kind;
    public Vector4 Source;
    public Vector4 Clip;
    public uint Color, ColorBelow, StrokeColor;
    public Vector3 PlaneOrigin;
    public float Around;
    public Vector3 PlaneRight, PlaneUp;
}
