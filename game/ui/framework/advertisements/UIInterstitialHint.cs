/*
 * Shows a localised line with the seconds left and fades it in and out. It doesn't count itself:
 * its owner calls SetTime whenever the number changes.
 */
namespace Vortane.Core.Scripts.UI.InterstitialHint;

/// <summary>Says in how many seconds an advertisement begins.</summary>
public sealed class UIInterstitialHint : SceneComponent
{
    public const string TimeParameterName = "time";

    [Authored] private LocalText _paramsManager = null!;
    [Authored] private UISmoothActivator _smoothActivator = null!;

    public void Show() => _smoothActivator.Activate();

    public void Hide() => _smoothActivator.Deactivate();

    public void SetTime(int secondsLeft) => _paramsManager.Set(TimeParameterName, secondsLeft.ToString());
}
