/*
 * Keeps the views of uncaptured areas in step with the state of the task. The constructor gives
 * each area its config, subscribes to the state and shows the areas if the task already runs.
 * ShowAreas listens to each area it shows, and Hide undoes that for one area, either when it is
 * captured or when the whole task ends.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Shows the areas that are still to be captured.</summary>
public sealed class SapperActivityClientHandler : IClientActivityHandler
{
    private readonly IReadOnlySapperTaskState _taskState;
    private readonly IReadOnlyList<CapturableArea> _areas;
    private readonly IAreaViewSpawner _viewSpawner;
    private readonly Subscriptions _subscriptions = new();
    private readonly CancellationTokenSource _cts = new();
    private bool _isDisposed;

    public SapperActivityClientHandler(IReadOnlySapperTaskState taskState, IReadOnlyList<CapturableArea> areas, IAreaViewSpawner viewSpawner)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(taskState, nameof(taskState));
        ThrowHelper.ThrowIfArgumentNullOrDefault(areas, nameof(areas));
        ThrowHelper.ThrowIfArgumentNullOrDefault(viewSpawner, nameof(viewSpawner));
        (_taskState, _areas, _viewSpawner) = (taskState, areas, viewSpawner);
        foreach (var area in areas)
            area.Init(taskState.Config.GetAreaConfigurationById(area.Id));
        _subscriptions.Add(taskState.Activated, () => OnActivated().Forget());
        _subscriptions.Add(taskState.Completed, HideAll);
        _subscriptions.Add(taskState.Deactivated, HideAll);
        // A task that is already active has had its activation, so there may be no signal left to
        // wait for.
        if (taskState.Status == ActivityStatus.Active)
            ShowAreas();
    }

    public void Dispose()
    {
        ThrowHelper.ThrowIfDisposed(_isDisposed, this);
        // Cancelled before anything else is released, so that a waiting OnActivated ends without
        // showing areas.
        _cts.Cancel();
        _cts.Dispose();
        _subscriptions.Dispose();
        foreach (var area in _areas)
            area.Captured.Remove(OnAreaCaptured);
        _isDisposed = true;
    }

    /// <summary>
    /// Waits for the next frame: when a task starts over, the news that its areas are free again arrives after its
    /// status.
    /// </summary>
    private async Task OnActivated()
    {
        // The status is checked again after the wait, because the task may have ended within that
        // frame.
        if (!await Wait.NextFrame(_cts.Token).OrCancelled() && _taskState.Status == ActivityStatus.Active)
            ShowAreas();
    }

    private void ShowAreas()
    {
        foreach (var area in _areas)
        {
            if (area.IsCaptured)
                continue;
            area.Captured.Add(OnAreaCaptured);
            area.Enable();
            _viewSpawner.SpawnViewFor(area);
        }
    }

    private void HideAll()
    {
        // Includes areas that were captured and hidden before, so the spawner is also asked to
        // remove views it no longer has.
        foreach (var area in _areas)
            Hide(area);
    }

    private void OnAreaCaptured(CapturableArea area) => Hide(area);

    private void Hide(CapturableArea area)
    {
        area.Captured.Remove(OnAreaCaptured);
        _viewSpawner.UnspawnViewFor(area);
        area.Disable();
    }
}
