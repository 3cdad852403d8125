/*
 * Activates its content smoothly on start; it has no input or end of its own.
 */
namespace Vortane.Core.UI.Screens.Auth;

[UIScreenTemplate("UIAuthInProgressScreen")]
public sealed class UIAuthInProgressScreen : UIScreen
{
    [Authored] private UISmoothActivator _smoothActivator = null!;

    protected override void WhenStarted() => _smoothActivator.SetActive(true);
}
