/*
 * Copies a configured radius to a sphere collider at the start and whenever a subclass calls
 * UpdateRadius from what it watches.
 */
namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Sets the radius of a spawner's catcher to that of its config.</summary>
public abstract class SpawnerRadiusCorrector<TSpawner> : SceneComponent where TSpawner : SceneComponent
{
    [field: Authored, Fill(From.Own | From.Children, inactive: true)] public TSpawner Spawner { get; private set; } = null!;

    [field: Authored, Fill(From.Own | From.Children, inactive: true)] public SphereCollider Collider { get; private set; } = null!;

    /// <summary>Null without a config.</summary>
    protected abstract float? Radius { get; }

    protected override void WhenStarted()
    {
        // Watching begins before the first update, so a config that is already there is applied
        // even if no change follows.
        Watch(true);
        UpdateRadius();
    }

    protected override void WhenDestroyed() => Watch(false);

    protected abstract void Watch(bool isOn);

    protected void UpdateRadius()
    {
        // Without a config, the collider keeps its present radius.
        if (Radius is { } radius)
            Collider.Radius = radius;
    }
}
