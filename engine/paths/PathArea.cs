namespace Engine;

/// <summary>Limits which walkers may go where: the ground inside its box belongs to other areas than the usual one.</summary>
public sealed class PathArea : SceneComponent
{
    /// <summary>The area of all ground outside such boxes.</summary>
    public const uint Walking = 1;

    /// <summary>One bit an area: 1 is where all walk, AI too; without any bit it is no ground at all.</summary>
    [Authored] private uint _areas;

    [Authored] private Vector3 _size = Vector3.One;

    public uint Areas => _areas;

    internal Volume Volume => Volume.Box(Transform.Position, Vector3.Abs(_size * Transform.WorldScale) / 2, Transform.Rotation);

    protected override void WhenEnabled() => World.Paths.Add(this);

    protected override void WhenDisabled() => World.Paths.Remove(this);
}
