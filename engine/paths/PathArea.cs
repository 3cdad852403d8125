namespace Engine;

/// <summary>Assigns the ground inside its box to other areas than the default one, to limit which walkers may go there.</summary>
public sealed class PathArea : SceneComponent
{
    /// <summary>The area of the ground outside these boxes.</summary>
    public const uint Walking = 1;

    /// <summary>
    /// One bit for each area. 1 is the default area, where all units walk. Without any bit, the ground can't be walked
    /// on.
    /// </summary>
    [Authored] private uint _areas;

    [Authored] private Vector3 _size = Vector3.One;

    public uint Areas => _areas;

    internal Volume Volume => Volume.Box(Transform.Position, Vector3.Abs(_size * Transform.WorldScale) / 2, Transform.Rotation);

    protected override void WhenEnabled() => World.Paths.Add(this);

    protected override void WhenDisabled() => World.Paths.Remove(this);
}
