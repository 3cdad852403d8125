namespace Engine;

/// <summary>
/// Closes the ground below a prop while it is switched on. It has the shape of a collider, even if the collider is
/// switched off.
/// </summary>
public sealed class PathObstacle : SceneComponent, IPoseWatcher
{
    /// <summary>The collider with the shape. The default is the first one on the object or below it.</summary>
    [Authored] private Collider? _shape;

    /// <summary>The shape with which the grid was last updated.</summary>
    internal Volume Volume;

    /// <summary>Whether the grid has to be updated.</summary>
    internal bool IsStale;

    internal Volume Measure() => _shape!.Measure();

    protected override void WhenEnabled()
    {
        _shape ??= GetBelow<Collider>(inactive: true) ?? throw new InvalidOperationException(
            "An obstacle has the shape of a collider, and there is none on its object or below it. Add one, or set 'shape'.");
        _shape.Transform.Watch(this);
        World.Paths.Add(this);
    }

    protected override void WhenDisabled()
    {
        _shape?.Transform.Unwatch(this);
        World.Paths.Remove(this);
    }

    void IPoseWatcher.PoseChanged() => World.Paths.Move(this);
}
