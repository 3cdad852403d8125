/*
 * Adds to the common state the events that tasks offer: a typed StatusChanged for each of the four
 * interfaces, and a scene event for each status. A status change passes through OnStatusChanged,
 * which raises the base's events, then notifies the interface listeners, then invokes the scene
 * event that fits the new status.
 */
namespace Vortane.Core.Battle;

/// <summary>The state of one task. Each kind has a class of its own, with what it counts.</summary>
public abstract class ActivityTaskState<TDerived, TConfig> : ActivityStateBase<TDerived, TConfig>, IActivityTaskState<TConfig>
    where TDerived : ActivityTaskState<TDerived, TConfig>
    where TConfig : ActivityTaskConfig
{
    private readonly StatusListeners<TDerived> _eventDelegates = new();

    event StateStatusChanged<IReadOnlyActivityTaskState>? IReadOnlyActivityTaskState.StatusChanged
    {
        add => _eventDelegates.Add(value);
        remove => _eventDelegates.Remove(value);
    }

    event StateStatusChanged<IReadOnlyActivityTaskState<TConfig>>? IReadOnlyActivityTaskState<TConfig>.StatusChanged
    {
        add => _eventDelegates.Add(value);
        remove => _eventDelegates.Remove(value);
    }

    event StateStatusChanged<IActivityTaskState>? IActivityTaskState.StatusChanged
    {
        add => _eventDelegates.Add(value);
        remove => _eventDelegates.Remove(value);
    }

    event StateStatusChanged<IActivityTaskState<TConfig>>? IActivityTaskState<TConfig>.StatusChanged
    {
        add => _eventDelegates.Add(value);
        remove => _eventDelegates.Remove(value);
    }

    /// <summary>
    /// Needs an initialized state, as there is no Config to read before.
    /// </summary>
    public virtual string ConfigId => Config.Id;

    [field: Authored] public virtual SceneEvent Activated { get; private set; } = new();

    [field: Authored] public virtual SceneEvent Deactivated { get; private set; } = new();

    [field: Authored] public virtual SceneEvent Completed { get; private set; } = new();

    /// <summary>
    /// The base has no progress of its own, so this makes the server check and ignores the answer;
    /// an override gets nothing back and has to test for itself.
    /// </summary>
    public virtual void ResetProgress() => CheckServer();

    protected override void OnStatusChanged(ActivityStatus prevStatus, ActivityStatus newStatus)
    {
        base.OnStatusChanged(prevStatus, newStatus);
        _eventDelegates.Notify((TDerived)this, prevStatus, newStatus);
        // Setting Active twice on the server raises Activated twice, as every set arrives here. A
        // value outside the three throws, but after the listeners have been told.
        var happened = newStatus switch
        {
            ActivityStatus.Inactive => Deactivated,
            ActivityStatus.Active => Activated,
            ActivityStatus.Completed => Completed,
            _ => throw new ArgumentOutOfRangeException(nameof(newStatus), newStatus, $"There is no event for the status {newStatus}."),
        };
        happened.Invoke();
    }
}
