namespace Vortane.Infrastructure;

/// <summary>Holds the player back until his device has a network, and tells him so.</summary>
public sealed class InternetConnectionAwaiter(IUIService uiService, World world)
{
    /// <summary>Whether there is any network; not whether anything can be reached over it.</summary>
    public bool IsInternetConnectionAvailable() => world.Device.IsOnline;

    /// <summary>Who cancels the wait looks after the screens himself.</summary>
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
