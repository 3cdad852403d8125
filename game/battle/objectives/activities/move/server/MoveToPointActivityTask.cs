/*
 * Completes a move task on the server once enough colliders are inside the catcher. Activation
 * subscribes to the catcher's events and feeds in what it already holds. Each catch is recorded
 * and checked against the configured type, and one that suffices ends the watching and completes
 * the task.
 */
namespace Vortane.Core.Battle.Server.Activity.Activities.MoveToPointActivity;

/// <summary>Counts the units at the place.</summary>
public sealed class MoveToPointActivityTask(MoveToPointTaskSceneData taskSceneData, MoveToPointActivityConfig config)
    : ActivityTask<MoveToPointActivityConfig>(ThrowHelper.Given(taskSceneData).TaskState, config)
{
    private readonly ObjectCatcher _objectCatcher = taskSceneData.TargetPoint;
    private readonly MoveToPointActivityConfig.MoveToPointActivityType _moveToPointType = config.Type;
    /// <summary>
    /// A set, so a collider that is reported twice, by the first pass and by an event, counts once.
    /// </summary>
    private readonly HashSet<Collider> _caughtUnits = [];

    /// <summary>
    /// For All with three peers connected, the third distinct collider is enough. The peer count is
    /// read at each catch, so a peer that leaves is noticed only at the next one.
    /// </summary>
    private bool CanComplete => _moveToPointType switch
    {
        MoveToPointActivityConfig.MoveToPointActivityType.Any => true,
        MoveToPointActivityConfig.MoveToPointActivityType.All => _caughtUnits.Count >= _objectCatcher.World.Network.Server.Peers.Count,
        _ => throw new ArgumentOutOfRangeException(nameof(config), _moveToPointType, "Unknown type: it decides how many players have to reach the point."),
    };

    protected override void OnActivated()
    {
        _objectCatcher.Caught.Add(OnCaught);
        _objectCatcher.Lost.Add(OnLost);
        // Units that came in before the subscription would otherwise be missed.
        foreach (var caught in _objectCatcher.Objects.ToArray())
            OnCaught(caught);
    }

    protected override void OnDeactivated() => StopWatching();

    protected override void Dispose(bool dispose)
    {
        _caughtUnits.Clear();
        base.Dispose(dispose);
    }

    private void StopWatching()
    {
        _objectCatcher.Caught.Remove(OnCaught);
        _objectCatcher.Lost.Remove(OnLost);
    }

    private void OnCaught(Collider caught)
    {
        _caughtUnits.Add(caught);
        if (!CanComplete)
            return;
        StopWatching();
        Complete();
    }

    private void OnLost(Collider lost) => _caughtUnits.Remove(lost);
}
