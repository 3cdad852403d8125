namespace Corestone.Runtime;

/// <summary>
/// An area on the ground. A 2D point (x, y) is the point (x, z) of the world. The height of 3D points is ignored.
/// Angles are in degrees, clockwise as seen from above, from +z towards +x.
/// </summary>
public interface IArea
{
    bool Contains(Vector3 point);

    bool Contains(Vector2 point);
}
