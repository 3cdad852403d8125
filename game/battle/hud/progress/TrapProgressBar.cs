/*
 * Mirrors the health of one trap at a time on a progress bar. SetTrap lets go of the former trap,
 * subscribes to the new one and draws its health; the trap's destruction or RemoveTrap ends this
 * and empties the bar. Whether the bar is seen is a separate matter, left to callers of Show and
 * Hide.
 */
namespace Vortane.Core.UI.Hud.SpecialProgressBars;

/// <summary>The health of the trap that holds the local player's hero.</summary>
public sealed class TrapProgressBar : SceneComponent
{
    private readonly Subscriptions _subscriptions = new();

    [Authored, Fill(From.Own)] public SpecialProgressBar ProgressBar = null!;

    private ITrap? _trap;

    public SceneEvent Shown => ProgressBar.Shown;

    public SceneEvent Hidden => ProgressBar.Hidden;

    public bool IsShowing => ProgressBar.IsShowing;

    public void Show() => ProgressBar.Show();

    public void Hide(bool instant) => ProgressBar.Hide(instant);

    public void SetTrap(ITrap trap)
    {
        // Otherwise the former trap's handlers would go on writing its health into the bar.
        RemoveTrap();
        _trap = trap;
        _subscriptions.Add<Action<IDestroyable>>(_ => RemoveTrap(), on => trap.Destroyed += on, off => trap.Destroyed -= off);
        _subscriptions.AddHealth(trap.State, () => ShowHealth(trap.State));
        // Draws the current health now, without waiting for a change.
        ShowHealth(trap.State);
    }

    /// <summary>The bar stays visible, but empty.</summary>
    public void RemoveTrap()
    {
        if (_trap is null)
            return;
        _subscriptions.Dispose();
        _trap = null;
        ProgressBar.SetProgress(0, 0);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void ShowHealth(ITrapState trap) => ProgressBar.SetProgress(trap.Health, trap.MaxHealth);
}
