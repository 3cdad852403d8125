/*
 * Shows its content on start and offers a timed wait. The time runs from the call of WaitForClose,
 * cut to whole milliseconds: 1.2345 becomes 1.234 seconds.
 */
namespace Vortane.Core.UI.Screens.Auth;

/// <summary>Says that signing in has failed, and closes itself.</summary>
[UIScreenTemplate("UIAuthFailedScreen")]
public sealed class UIAuthFailedScreen : UIScreen
{
    [Authored] private UISmoothActivator _smoothActivator = null!;
    [Authored] private float _timeToCloseScreenInSeconds = 2;

    public Task WaitForClose() => Wait.Seconds((int)(_timeToCloseScreenInSeconds * 1000) / 1000.0).AsTask();

    protected override void WhenStarted() => _smoothActivator.SetActive(true);
}
