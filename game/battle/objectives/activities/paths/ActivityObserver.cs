/*
 * Links a task's state to the path painter: activation hands over the static targets paired with
 * the local player's transform, completion and deactivation take them back. Each change is logged
 * after the painter has been updated. The painter ignores targets it already has and removals of
 * those it lacks, so the handlers need not track what is drawn.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows the player the ways to a task's destinations while the task is active.</summary>
public sealed class ActivityObserver : IDisposable
{
    private readonly ILogger _logger;
    private readonly Transform _localPlayer;
    private readonly PathPainter _pathPainter;
    private readonly IReadOnlyActivityTaskState _model;
    private readonly IReadOnlyList<Transform> _staticTargets;
    private readonly Subscriptions _subscriptions = new();

    public ActivityObserver(ILogger logger, Transform localPlayer, PathPainter pathPainter, IReadOnlyActivityTaskState model, IReadOnlyList<Transform> staticTargets)
    {
        _logger = logger;
        _localPlayer = localPlayer;
        _pathPainter = pathPainter;
        _model = model;
        _staticTargets = staticTargets;
        _subscriptions.Add(model.Activated, OnActivated);
        _subscriptions.Add(model.Completed, OnCompleted);
        _subscriptions.Add(model.Deactivated, OnDeactivated);
        // A task activated before this observer existed will not announce it again, so its targets
        // are set here.
        if (model.Status == ActivityStatus.Active)
            OnActivated();
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        // Needed when the observer is dropped during an active task: with the subscriptions gone,
        // no event would remove the ways.
        RemoveTargets();
    }

    private void OnActivated()
    {
        foreach (var target in _staticTargets)
            _pathPainter.SetTarget(_localPlayer, target);
        _logger.LogInfo($"Activity Activated: |{_model}|");
    }

    private void OnDeactivated()
    {
        RemoveTargets();
        _logger.LogInfo($"Activity Deactivated: |{_model}|");
    }

    private void OnCompleted()
    {
        RemoveTargets();
        _logger.LogInfo($"Activity Completed: |{_model}|");
    }

    private void RemoveTargets()
    {
        foreach (var target in _staticTargets)
            _pathPainter.RemoveTarget(target);
    }
}
