/*
 * Offers the status event in a read-only and a writable form, besides the typed one of the base
 * class. Both interface events keep their handlers in one StatusListeners, which OnStatusChanged
 * notifies after the base has raised its own events.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IActivityState"/>
public sealed class ActivityState : ActivityStateBase<ActivityState, ActivityConfig>, IActivityState
{
    private readonly StatusListeners<ActivityState> _eventDelegates = new();

    event StateStatusChanged<IReadOnlyActivityState>? IReadOnlyActivityState.StatusChanged
    {
        add => _eventDelegates.Add(value);
        remove => _eventDelegates.Remove(value);
    }

    event StateStatusChanged<IActivityState>? IActivityState.StatusChanged
    {
        add => _eventDelegates.Add(value);
        remove => _eventDelegates.Remove(value);
    }

    protected override void OnStatusChanged(ActivityStatus prevStatus, ActivityStatus newStatus)
    {
        base.OnStatusChanged(prevStatus, newStatus);
        _eventDelegates.Notify(this, prevStatus, newStatus);
    }
}
