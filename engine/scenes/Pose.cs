namespace Engine;

/// <summary>A place and a facing in the world.</summary>
public readonly record struct Pose(Vector3 Position, Quaternion Rotation)
{
    public static readonly Pose Zero = new(Vector3.Zero, Quaternion.Identity);

    public static Pose At(Vector3 position) => new(position, Quaternion.Identity);
}
