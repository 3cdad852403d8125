/*
 * Watches the unit collection from activation on, listens to each target unit for its death and
 * for a change of config, and records the identifier of the config that has ended. Deactivation
 * and disposal both end the watch and detach the handlers.
 */
namespace Vortane.Core.Battle.Server.Activity;

/// <summary>Watches the units that have to fall. A phase that a unit has left counts as fallen too.</summary>
public sealed class KillUnitsActivityTask(
    KillUnitsTaskSceneData taskSceneData, KillUnitsActivityConfig config, IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection)
    : TargetsActivityTask<KillUnitsTaskState, KillUnitsActivityConfig>(ThrowHelper.Given(taskSceneData).TaskState, config)
{
    private readonly KillUnitsTaskState _taskState = taskSceneData.TaskState;
    private IDisposable? _watch;

    protected override void OnActivated() => _watch = unitCollection.Watch(OnUnitAdded, OnUnitRemoved);

    protected override void OnDeactivated() => StopWatching();

    protected override void Dispose(bool dispose) => StopWatching();

    private void StopWatching()
    {
        // Null if the task was never activated.
        _watch?.Dispose();
        foreach (var unit in unitCollection.Values)
            OnUnitRemoved(unit);
    }

    private void OnUnitAdded(UnitNetwork unit)
    {
        if (!KillUnitsActivityHelper.IsUnitTarget(unit.UnitNetworkState, _taskState))
            return;
        unit.UnitNetworkState.Died += OnUnitDied;
        unit.UnitNetworkState.UnitConfigChanged += OnUnitConfigChanged;
    }

    /// <summary>
    /// Needs no target test, because removing a handler that was never attached does nothing.
    /// </summary>
    private void OnUnitRemoved(UnitNetwork unit)
    {
        unit.UnitNetworkState.Died -= OnUnitDied;
        unit.UnitNetworkState.UnitConfigChanged -= OnUnitConfigChanged;
    }

    private void OnUnitDied(UnitNetworkState state) => Finish(state.UnitConfig);

    /// <summary>
    /// The config left behind is recorded: a unit going from phase one to phase two records phase
    /// one, and its death then records phase two.
    /// </summary>
    private void OnUnitConfigChanged(UnitConfig? old, UnitConfig? now) => Finish(old);

    private void Finish(UnitConfig? config)
    {
        // The old config is null when a unit gets its first one, and then nothing has fallen.
        if (config is not null)
            Record(config.Id);
    }
}
