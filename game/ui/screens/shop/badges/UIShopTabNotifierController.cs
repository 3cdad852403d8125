/*
 * Hides both looks of the mark at start and registers the component for ticks while it is enabled.
 * Each tick runs the Tick of the derived class, which decides through SetVisible whether the tab
 * is marked. Disabling hides the mark again and ends the ticks.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Marks a tab, in both of its looks.</summary>
public abstract class UIShopTabNotifierController : SceneComponent, ITickableJob
{
    [Authored] protected UINotifierView ActiveModeNotifier = null!;
    [Authored] protected UINotifierView InactiveModeNotifier = null!;
    [Authored("tickInterval")] protected float TickInterval = 1;

    /// <summary>The one on the same object unless it is set.</summary>
    [Authored, Fill(From.Own)] private UIShopToggle _toggle = null!;

    protected TickableJobService TickService { get; private set; } = null!;

    float ITickableJob.TickInterval => TickInterval;

    [Inject]
    public void Constructor(TickableJobService tickService) => TickService = tickService;

    public void SetVisible(bool isVisible)
    {
        ActiveModeNotifier.SceneObject.Active = isVisible;
        InactiveModeNotifier.SceneObject.Active = isVisible;
    }

    void ITickableJob.Tick() => Tick();

    protected abstract void Tick();

    /// <summary>
    /// Runs when the toggle turns active, not when it turns off; a derived class overrides it to
    /// react to the player opening the tab.
    /// </summary>
    protected virtual void OnTabSelected()
    {
    }

    protected override void WhenStarted()
    {
        SetVisible(false);
        _toggle.ValueChanged.Add(OnToggleChanged);
    }

    protected override void WhenEnabled() => TickService.RegisterJob(this);

    protected override void WhenDisabled()
    {
        SetVisible(false);
        TickService.UnregisterJob(this);
    }

    private void OnToggleChanged(Toggle toggle)
    {
        if (toggle.IsActive)
            OnTabSelected();
    }
}
