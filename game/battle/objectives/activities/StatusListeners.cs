namespace Vortane.Core.Battle;

/// <summary>
/// The listeners of a state's status that were added through its interfaces: each is called once, however often it was
/// added.
/// </summary>
internal sealed class StatusListeners<TState>
{
    // Replaced at each change and never modified, so a running notification continues with its old listeners.
    private StateStatusChanged<TState>[] _all = [];

    public void Add(StateStatusChanged<TState>? listener)
    {
        if (listener is not null && !_all.Contains(listener))
            _all = [.. _all, listener];
    }

    public void Remove(StateStatusChanged<TState>? listener) => _all = [.. _all.Where(other => !other.Equals(listener))];

    public void Notify(TState state, ActivityStatus prevStatus, ActivityStatus newStatus)
    {
        foreach (var listener in _all)
            listener(state, prevStatus, newStatus);
    }
}
