/*
 * Specialises the base spawner for bars in a panel. The base class copies the template and binds
 * the copy to its area, while this class fills in the starting values and adds the bar to the
 * panel. On removal the panel is left to decide when the bar may be destroyed.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Shows areas as bars on the screen.</summary>
public sealed class AreaProgressBarSpawner : AreaViewSpawnerBase<UISapperActivityAreaProgressBar>
{
    private readonly IAreaDataProvider<string> _areaIndexProvider;
    private readonly IUIBarPanel<IUIBarPanelItem> _barPanel;

    public AreaProgressBarSpawner(
        UISapperActivityAreaProgressBar viewTemplate, IAreaDataProvider<string> areaIndexProvider, IUIBarPanel<IUIBarPanelItem> barPanel, ILogger? logger)
        : base(viewTemplate, logger)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(areaIndexProvider, nameof(areaIndexProvider));
        ThrowHelper.ThrowIfArgumentNullOrDefault(barPanel, nameof(barPanel));
        (_areaIndexProvider, _barPanel) = (areaIndexProvider, barPanel);
    }

    protected override void OnViewSpawned(CapturableArea area, UISapperActivityAreaProgressBar view) => _barPanel.Add(view);

    /// <summary>
    /// The callback is what destroys the bar, so the bar stays in the scene until the panel calls
    /// it.
    /// </summary>
    protected override void OnViewWillBeDestroyed(CapturableArea area, UISapperActivityAreaProgressBar view, Action readyToDestroy) =>
        _barPanel.Remove(view, readyToDestroy);

    /// <summary>
    /// Runs before OnViewSpawned, so the bar enters the panel with its values set. The area needs
    /// its config by then, because RequiredCapturePoints reads it.
    /// </summary>
    protected override void InitViewOnBinding(CapturableArea area, UISapperActivityAreaProgressBar view)
    {
        view.AreaIndex = _areaIndexProvider.Get(area.Id);
        view.MaxProgress = area.RequiredCapturePoints;
        view.CurrentProgress = area.CurrentCapturePoints;
        view.CaptureSpeed = area.InvadersCount;
    }
}
