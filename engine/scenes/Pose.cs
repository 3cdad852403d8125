namespace Engine;

/// <summary>A position and a rotation in the world.</summary>
public readonly record struct Pose(Vector3 Position, Quaternion Rotation)
{
    public static readonly Pose Zero = new(Vector3.Zero, Quaternion.Identity);

    public static Pose At(Vector3 position) => new(position, Quaternion.Identity);
}
