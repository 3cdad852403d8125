namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// The status effects that a unit has, written by the server. They never stack: the same config lasts longer, another one
/// of its kind takes its place.
/// </summary>
public sealed class UnitNetworkEffects : NetComponent
{
    private readonly SyncList<UnitEffectState> _states = new();

    public event Action<UnitEffectState>? OnAdd;
    public event Action<UnitEffectState>? OnRemove;

    public UnitEffectParams Params { get; } = new();

    public IReadOnlyList<UnitEffectState> States => _states;

    public void ServerAdd(UnitEffectState state)
    {
        if (!CheckServer())
            return;
        if (state.Config is { } config)
        {
            if (TryGetState(config, out var present))
            {
                present.EndTime = state.EndTime;
                UpdateEffectStateOnClient(config, state.EndTime);
                return;
            }

            RemoveEffectsOfType(config.Type);
        }

        _states.Add(state);
    }

    public void ServerRemove(UnitEffectState state)
    {
        if (CheckServer())
            _states.Remove(state);
    }

    public void ServerRemoveAll()
    {
        if (!CheckServer())
            return;
        // A listener may remove others on the way.
        while (_states.Count > 0)
            _states.RemoveAt(_states.Count - 1);
    }

    /// <summary>On the server.</summary>
    public void RemoveEffectsOfType(UnitEffectTypes effectType)
    {
        foreach (var state in _states.Where(state => state.Config?.Type == effectType).ToArray())
            ServerRemove(state);
    }

    public bool TryGetState(UnitEffectConfig config, [NotNullWhen(true)] out UnitEffectState? state)
    {
        foreach (var present in _states)
        {
            if (present.Config == config)
            {
                state = present;
                return true;
            }
        }

        state = null;
        return false;
    }

    public bool Contains(UnitEffectState state) => _states.Contains(state);

    public void RecalculateParams() => Params.Recalculate(_states);

    /// <summary>Tells of an effect as if it had come, without touching the list.</summary>
    public void SharedAdd(UnitEffectState state)
    {
        OnAdd?.Invoke(state);
        RecalculateParams();
    }

    /// <inheritdoc cref="SharedAdd"/>
    public void SharedRemove(UnitEffectState state)
    {
        OnRemove?.Invoke(state);
        RecalculateParams();
    }

    [ClientCall]
    public void UpdateEffectStateOnClient(UnitEffectConfig config, float endTime)
    {
        if (!Relay(config, endTime) && TryGetState(config, out var state))
            state.EndTime = endTime;
    }

    protected override void WhenServerStarts() => SharedInit();

    protected override void WhenClientStarts()
    {
        if (IsClientOnly)
            SharedInit();
    }

    protected override void WhenServerStops()
    {
        ServerRemoveAll();
        SharedDeinit();
    }

    protected override void WhenClientStops()
    {
        if (IsClientOnly)
            SharedDeinit();
    }

    protected override void WhenDestroyed() => _states.Changed -= OnChanged;

    private void SharedInit()
    {
        _states.Changed += OnChanged;
        RecalculateParams();
        foreach (var state in _states.ToArray())
            OnAdd?.Invoke(state);
    }

    private void SharedDeinit()
    {
        _states.Changed -= OnChanged;
        RecalculateParams();
    }

    private void OnChanged(ListChange change, int index, UnitEffectState old, UnitEffectState now)
    {
        if (change == ListChange.Add)
            SharedAdd(now);
        else if (change == ListChange.RemoveAt)
            SharedRemove(old);
    }
}
