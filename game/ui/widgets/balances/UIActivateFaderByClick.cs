namespace Vortane.Core.UI;

/// <summary>Shows an object for a while when it is pressed.</summary>
public sealed class UIActivateFaderByClick : SceneComponent, IClick
{
    [Authored] private AnimatedFader _animatedFader = null!;

    /// <summary>How long it stays.</summary>
    [Authored] private TimerComponent _timer = null!;

    public void Click(PointerEvent? pointer)
    {
        _animatedFader.Unfade();
        // When it is pressed again meanwhile, it must not be hidden twice.
        _timer.Elapsed.Remove(Hide);
        _timer.Elapsed.Add(Hide);
        _timer.Enable();
    }

    protected override void WhenCreated() => Hide();

    private void Hide()
    {
        _animatedFader.Fade();
        _timer.Elapsed.Remove(Hide);
        _timer.Disable();
    }
}
