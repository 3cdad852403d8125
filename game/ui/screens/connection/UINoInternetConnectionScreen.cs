namespace Vortane.Core.UI.Screens.NoInternetConnection;

/// <summary>Stays as long as the device has no network.</summary>
[UIScreenTemplate("UINoInternetConnectionScreen")]
public sealed class UINoInternetConnectionScreen : UIScreen
{
    [Authored] private UISmoothActivator _smoothActivator = null!;

    protected override void WhenStarted() => _smoothActivator.SetActive(true);
}
