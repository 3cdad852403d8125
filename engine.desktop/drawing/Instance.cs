using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>What the graphics card gets to know of one drawn mesh.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Instance(in Matrix4x4 place, Vector4 tint, float glow, Vector2 offset)
{
    public Vector4 PlaceX = new(place.M11, place.M21, place.M31, place.M41);
    public Vector4 PlaceY = new(place.M12, place.M22, place.M32, place.M42);
    public Vector4 PlaceZ = new(place.M13, place.M23, place.M33, place.M43);
    public Vector4 Tint = tint;
    public Vector4 Extra = new(glow, offset.X, offset.Y, 0);
}
