/*
 * Connects two buttons to actions that the caller can replace at any time. The click handlers are
 * added once, in WhenCreated, and look up the current action when pressed. The caller sets the
 * texts and actions, then shows and hides the question through SmoothActivator.
 */
namespace Vortane.Core.UI;

/// <summary>A question with two buttons. It does not hide itself: that is up to the caller.</summary>
public sealed class UIModalViewMediator : SceneComponent
{
    [Authored] private LocalText _title = null!;
    [Authored] private LocalText _greyButtonText = null!;
    [Authored] private LocalText _greenButtonText = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Button _greyButton = null!;
    [Authored] private Button _greenButton = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private UISmoothActivator _smoothActivator = null!;

    private Action? _onGreenButtonClickAction;
    private Action? _onGreyButtonClickAction;

    public ISmoothActivator SmoothActivator => _smoothActivator;

    public void SetTitle(string localisedString) => _title.Term = localisedString;

    /// <summary>
    /// Replaces the earlier action instead of adding to it, so reusing the question doesn't run old
    /// actions. With null, a press does nothing.
    /// </summary>
    public void SetupGreyButton(string localisedString, Action? action)
    {
        _greyButtonText.Term = localisedString;
        _onGreyButtonClickAction = action;
    }

    public void SetupGreenButton(string localisedString, Action? action)
    {
        _greenButtonText.Term = localisedString;
        _onGreenButtonClickAction = action;
    }

    protected override void WhenCreated()
    {
        // The handlers are methods that read the fields, so they may be added before any action is
        // set.
        _greyButton.Clicked.Add(PressGrey);
        _greenButton.Clicked.Add(PressGreen);
    }

    private void PressGrey() => _onGreyButtonClickAction?.Invoke();

    private void PressGreen() => _onGreenButtonClickAction?.Invoke();
}
