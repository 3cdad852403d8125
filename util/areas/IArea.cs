namespace Corestone.Runtime;

/// <summary>
/// An area on the ground. A 2D point (x, y) stands for the world's (x, z); a 3D point counts whatever its height.
/// Angles are in degrees and turn clockwise seen from above, from +z towards +x.
/// </summary>
public interface IArea
{
    bool Contains(Vector3 point);

    bool Contains(Vector2 point);
}
