namespace Engine;

/// <summary>
/// Closes the ground under a prop for as long as it is on. It has the shape of a collider, whether that is on or not.
/// </summary>
public sealed class PathObstacle : SceneComponent, IPoseWatcher
{
    /// <summary>Left out: the first one on the object or below it.</summary>
    [Authored] private Collider? _shape;

    /// <summary>What it closes, as the grid knows it.</summary>
    internal Volume Volume;

    /// <summary>Waits to be looked at anew.</summary>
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
