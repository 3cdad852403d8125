/*
 * Runs the capture task on the server, where areas are enabled only while the task is active.
 * OnActivated enables the uncaptured areas and listens to them, OnAreaCaptured counts each one and
 * completes the task at the total, and OnDeactivated stops listening and disables them all.
 */
namespace Vortane.Core.Battle.Server.Activity.Activities.SapperActivity;

/// <summary>Counts the areas that have been captured.</summary>
public sealed class SapperActivityTask : ActivityTask<SapperActivityConfig>
{
    private readonly SapperTaskState _taskState;
    private readonly CapturableAreaRoster _areaRoster;
    private readonly ILogger<SapperActivityTask>? _logger;

    public SapperActivityTask(SapperTaskState taskState, SapperActivityConfig config, CapturableAreaRoster areaRoster, ILogger<SapperActivityTask>? logger)
        : base(taskState, config)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(areaRoster, nameof(areaRoster));
        (_taskState, _areaRoster, _logger) = (taskState, areaRoster, logger);
        _taskState.TotalAreasCount = _areaRoster.Count;
        foreach (var area in _areaRoster)
        {
            area.Init(config.GetAreaConfigurationById(area.Id));
            // An area that was captured before the task begins would never be counted.
            area.Disable();
        }
    }

    /// <summary>A completed task starts over, before its start is reported.</summary>
    public override void Activate()
    {
        if (_areaRoster.All(area => area.IsCaptured))
        {
            _logger?.LogWarning("Activation requested for activity when all areas captured. Fallback and reset.");
            foreach (var area in _areaRoster)
                area.ResetProgress();
            // Has to go back together with the areas. If it stayed at 3 of 3, the next capture
            // would make it 4, and the test for equality in OnAreaCaptured would fail.
            _taskState.CompletedAreasCount = 0;
        }

        // Calls OnActivated, which skips captured areas, so the reset has to be done by now.
        base.Activate();
    }

    protected override void OnActivated()
    {
        foreach (var area in _areaRoster)
        {
            if (area.IsCaptured)
                continue;
            area.Captured.Add(OnAreaCaptured);
            area.Enable();
        }
    }

    protected override void OnDeactivated()
    {
        foreach (var area in _areaRoster)
        {
            area.Captured.Remove(OnAreaCaptured);
            area.Disable();
        }
    }

    private void OnAreaCaptured(CapturableArea area)
    {
        // Dropped at the first capture, so that an area is counted once per activation.
        area.Captured.Remove(OnAreaCaptured);
        area.Disable();
        _taskState.CompletedAreasCount++;
        if (_taskState.TotalAreasCount == _taskState.CompletedAreasCount)
            Complete();
    }
}
