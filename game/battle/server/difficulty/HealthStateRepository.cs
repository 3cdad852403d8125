/*
 * Keeps one health adapter for each unit tagged as a bot, following the unit collection through a
 * watch, and announces adapters that come, change or go. OnAdded stores the adapter and its config
 * handler under the unit, and OnRemoved uses the same key to undo both. Enumerating yields the
 * adapters held at that moment.
 */
using System.Collections;

namespace Vortane.Core.Battle.Server.Systems.DDA.Services;

/// <inheritdoc/>
public sealed class HealthStateRepository : IHealthStateRepository, IEnumerable<IHealthState>, IDisposable
{
    private readonly Dictionary<UnitNetwork, HealthStateAdapter> _healthStateAdapters = [];
    /// <summary>
    /// Kept because each unit has its own lambda: only the same delegate instance can be
    /// unsubscribed later.
    /// </summary>
    private readonly Dictionary<UnitNetwork, Action<UnitConfig?, UnitConfig?>> _unitConfigChangedActions = [];
    private readonly IDisposable _watch;

    public HealthStateRepository(IObjectCollection<uint, UnitNetwork> unitCollection) => _watch = unitCollection.Watch(OnAdded, OnRemoved);

    public event Action<IHealthState, string>? Added;
    public event Action<IHealthState, string>? Changed;
    public event Action<IHealthState, string>? Removed;

    public IEnumerator<IHealthState> GetEnumerator() => _healthStateAdapters.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void Dispose()
    {
        _watch.Dispose();
        foreach (var (unit, action) in _unitConfigChangedActions)
            unit.UnitNetworkState.UnitConfigChanged -= action;
        _unitConfigChangedActions.Clear();
        _healthStateAdapters.Clear();
    }

    private void OnAdded(UnitNetwork unit)
    {
        if (unit.SceneObject.Tag != BattleUnitTypeHelper.Bot)
            return;
        var state = unit.UnitNetworkState;
        var adapter = new HealthStateAdapter(state.HealthState);
        // Reads the identifier when the config changes, not when the unit is added, so listeners
        // get the one that is current then.
        Action<UnitConfig?, UnitConfig?> onChanged = (_, _) => Changed?.Invoke(adapter, state.Id);
        _healthStateAdapters[unit] = adapter;
        _unitConfigChangedActions[unit] = onChanged;
        state.UnitConfigChanged += onChanged;
        Added?.Invoke(adapter, state.Id);
    }

    private void OnRemoved(UnitNetwork unit)
    {
        // Units that were not bots when added have no adapter, so they leave without an event.
        if (!_healthStateAdapters.Remove(unit, out var adapter))
            return;
        _unitConfigChangedActions.Remove(unit, out var onChanged);
        unit.UnitNetworkState.UnitConfigChanged -= onChanged;
        Removed?.Invoke(adapter, unit.UnitNetworkState.Id);
    }
}
