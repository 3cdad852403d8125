/*
 * Passes each spawn and unspawn call on to its spawners in the order they were given, so callers
 * can treat them as one.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Creates several views for each area.</summary>
public sealed class AreaCompositeViewSpawner(params IAreaViewSpawner[] spawners) : IAreaViewSpawner
{
    public void SpawnViewFor(CapturableArea area)
    {
        foreach (var spawner in spawners)
            spawner.SpawnViewFor(area);
    }

    public void UnspawnViewFor(CapturableArea area)
    {
        foreach (var spawner in spawners)
            spawner.UnspawnViewFor(area);
    }
}
