/*
 * Completes the task on its activation or on a report of a spawner, whichever comes first; the
 * status check keeps a later call from completing it again.
 */
namespace Vortane.Core.Battle.Server.Activity;

/// <summary>Completes itself when it begins.</summary>
public sealed class FinishOffActivityTask(FinishOffTaskSceneData taskSceneData, FinishOffActivityConfig config)
    : ActivityTask<FinishOffActivityConfig>(ThrowHelper.Given(taskSceneData).TaskState, config)
{
    public bool CanComplete => State.Status != ActivityStatus.Completed;

    /// <summary>
    /// The identifier is not looked at: a report of any spawner will do.
    /// </summary>
    public void OnDataUpdated(string spawnerId) => CompleteOnce();

    protected override void OnActivated()
    {
        CompleteOnce();
        base.OnActivated();
    }

    private void CompleteOnce()
    {
        if (CanComplete)
            Complete();
    }
}
