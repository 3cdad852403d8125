/*
 * Shows a view at each area and adds its marker under the area's Id. On removal the marker goes at
 * once, while the view is destroyed only when its hiding reports completion. Copying, binding and
 * tracking the views is left to the base class.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Shows areas where they are.</summary>
public sealed class AreaViewSpawner : AreaViewSpawnerBase<CapturableAreaView>
{
    private readonly IAreaMarkerPanel _markerPanel;

    public AreaViewSpawner(CapturableAreaView viewTemplate, IAreaMarkerPanel markerPanel, ILogger? logger) : base(viewTemplate, logger)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(markerPanel, nameof(markerPanel));
        _markerPanel = markerPanel;
    }

    protected override void OnViewSpawned(CapturableArea area, CapturableAreaView view) => _markerPanel.Add(area.Id, view.MarkerTransform);

    protected override void OnViewWillBeDestroyed(CapturableArea area, CapturableAreaView view, Action readyToDestroy)
    {
        _markerPanel.Remove(view.MarkerTransform);
        view.Hide(readyToDestroy);
    }

    /// <summary>
    /// Needs an area whose Init has run, because Radius and RequiredCapturePoints read its config.
    /// Radius is set only here; the binding refreshes the other values later.
    /// </summary>
    protected override void InitViewOnBinding(CapturableArea area, CapturableAreaView view)
    {
        view.Radius = area.Radius;
        view.MaxProgress = area.RequiredCapturePoints;
        view.CurrentProgress = area.CurrentCapturePoints;
        view.IsCaptured = area.IsInvaderCaught;
        view.CaptureSpeed = area.InvadersCount;
    }
}
