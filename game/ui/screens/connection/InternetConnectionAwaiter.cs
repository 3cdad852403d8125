namespace Vortane.Infrastructure;

/// <summary>Makes the player wait until the device has a network connection, with a message.</summary>
public sealed class InternetConnectionAwaiter(IUIService uiService, World world)
{
    /// <summary>Whether the device has a network connection, not whether any server can be reached.</summary>
    public bool IsInternetConnectionAvailable() => world.Device.IsOnline;

    /// <summary>A caller that cancels the wait has to take care of the screens itself.</summary>
    public async Task WaitForInternetConnection(CancellationToken cancellationToken)
    {
        if (IsInternetConnectionAvailable() || cancellationToken.IsCancellationRequested)
            return;
        await uiService.ShowAsync<UINoInternetConnectionScreen>();
        if (!cancellationToken.IsCancellationRequested)
            await Wait.Until(IsInternetConnectionAvailable, cancellationToken);
        uiService.Hide<UINoInternetConnectionScreen>();
    }
}
