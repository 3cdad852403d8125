namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// The status effects that a unit has, written by the server. They never stack: giving the same config again makes it
/// last longer, another config of the same kind replaces it until it ends.
/// </summary>
public sealed class UnitNetworkEffects : NetComponent
{
    private readonly SyncList<UnitEffectState> _states = new();
    private readonly GivenEffects _given = new();

    private SimulationTime _time = null!;

    public event Action<UnitEffectState>? OnAdd;
    public event Action<UnitEffectState>? OnRemove;

    public UnitEffectParams Params { get; } = new();

    public IReadOnlyList<UnitEffectState> States => _states;

    [Inject]
    public void ComponentConstruct(SimulationTime time) => _time = time;

    public void ServerAdd(UnitEffectState state)
    {
        if (!CheckServer())
            return;
        _given.Add(state);
        ShowNewest(state.Config?.Type);
    }

    /// <summary>Takes back what one source gave. The same effect from other sources stays.</summary>
    public void ServerRemove(UnitEffectState state)
    {
        if (CheckServer() && _given.Remove(state))
            ShowNewest(state.Config?.Type);
    }

    /// <summary>Removes an effect that is over, at its time or before, for all sources that gave it.</summary>
    public void ServerEnd(UnitEffectState state)
    {
        if (!CheckServer())
            return;
        _given.RemoveSame(state);
        ShowNewest(state.Config?.Type);
    }

    public void ServerRemoveAll()
    {
        if (!CheckServer())
            return;
        _given.Clear();
        // A listener may remove other effects meanwhile.
        while (_states.Count > 0)
            _states.RemoveAt(_states.Count - 1);
    }

    /// <summary>On the server, from all sources.</summary>
    public void RemoveEffectsOfType(UnitEffectTypes effectType)
    {
        if (!CheckServer())
            return;
        _given.RemoveKind(effectType);
        ShowNewest(effectType);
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

    /// <summary>The remaining time of an effect, in seconds.</summary>
    public float LeftOf(UnitEffectState state) => Math.Max(0, state.EndTime - _time.Time);

    public bool Contains(UnitEffectState state) => _states.Contains(state);

    /// <summary>On the server: whether it still lasts, even if the list shows the same kind from another source.</summary>
    public bool IsGiven(UnitEffectState state) => _given.Has(state, _time.Time);

    public void RecalculateParams() => Params.Recalculate(_states);

    /// <summary>Raises the event of a new effect without changing the list.</summary>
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

    private void ShowNewest(UnitEffectTypes? type)
    {
        var shown = _states.FirstOrDefault(state => state.Config?.Type == type);
        var newest = _given.Newest(type, _time.Time, out var endTime);
        if (shown is not null && shown.Config == newest?.Config && _given.HasSame(shown))
        {
            if (shown.EndTime == endTime)
                return;
            shown.EndTime = endTime;
            UpdateEffectStateOnClient(shown.Config!, endTime);
            return;
        }

        if (shown is not null)
            _states.Remove(shown);
        if (newest is null)
            return;
        newest.EndTime = endTime;
        newest.NextDamage = shown?.NextDamage ?? 0;
        _states.Add(newest);
    }

    private void OnChanged(ListChange change, int index, UnitEffectState old, UnitEffectState now)
    {
        if (change == ListChange.Add)
            SharedAdd(now);
        else if (change == ListChange.RemoveAt)
            SharedRemove(old);
    }
}
