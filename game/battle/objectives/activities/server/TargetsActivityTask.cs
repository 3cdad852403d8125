namespace Vortane.Core.Battle.Server.Activity;

/// <summary>A task that is complete when each of its targets has been recorded.</summary>
public abstract class TargetsActivityTask<TState, TConfig>(TState taskState, TConfig config) : ActivityTask<TConfig>(taskState, config)
    where TState : TargetsTaskState<TState, TConfig>
    where TConfig : ActivityTaskConfig
{
    protected void Record(string targetId)
    {
        if (!taskState.IsTarget(targetId) || taskState.IsRecorded(targetId))
            return;
        taskState.Record(targetId);
        if (taskState.AreTargetsRecorded)
            Complete();
    }
}
