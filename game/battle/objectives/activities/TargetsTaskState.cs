namespace Vortane.Core.Battle;

/// <summary>The state of a task with a list of targets: it is done when each of them has been recorded once.</summary>
public abstract class TargetsTaskState<TDerived, TConfig> : ActivityTaskState<TDerived, TConfig>
    where TDerived : TargetsTaskState<TDerived, TConfig>
    where TConfig : ActivityTaskConfig
{
    private readonly SyncSet<string> _recordedIds = new();

    /// <summary>True from the start if there are no targets.</summary>
    public bool AreTargetsRecorded => TargetIds.All(IsRecorded);

    protected abstract IEnumerable<string> TargetIds { get; }

    public bool IsTarget(string id) => TargetIds.Contains(id);

    public bool IsRecorded(string id) => _recordedIds.Contains(id);

    public virtual void Record(string id)
    {
        if (CheckServer())
            _recordedIds.Add(id);
    }

    public override void ResetProgress()
    {
        if (CheckServer())
            _recordedIds.Clear();
    }
}
