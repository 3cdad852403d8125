namespace Vortane.Core.Battle;

/// <summary>Who hears of a state's status through its interfaces: each once, however often he was added.</summary>
internal sealed class StatusListeners<TState>
{
    // Replaced by each change and never altered, so a round under way goes on over those it began with.
    private StateStatusChanged<TState>[] _all = [];

    public void Add(StateStatusChanged<TState>? listener)
    {
        if (listener is not null && !_all.Contains(listener))
            _all = [.. _all, listener];
    }

    public void Remove(StateStatusChanged<TState>? listener) => _all = [.. _all.Where(other => !other.Equals(listener))];

    public void Tell(TState state, ActivityStatus prevStatus, ActivityStatus newStatus)
    {
        foreach (var listener in _all)
            listener(state, prevStatus, newStatus);
    }
}
