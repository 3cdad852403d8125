namespace Vortane.Core;

/// <summary>What keeps the player from the menu. A program that ends with it could not start.</summary>
public sealed class StartFailure(IUIService uiService, World world)
{
    /// <summary>None again once the player has asked for another try.</summary>
    public Exception? Cause { get; private set; }

    /// <summary>The window had no words for him.</summary>
    public bool IsUntold { get; private set; }

    /// <summary>Tells him of it and lets him try again.</summary>
    /// <param name="isOnline">Another try may do better by itself. Else something is wrong with the game on his device.</param>
    public async Task ShowAsync(Exception cause, bool isOnline, Action onRetry)
    {
        var screen = await uiService.ShowAsync<UILoadingScreen>();
        Cause = cause;
        screen.SetMainLayoutActive(true);
        if (isOnline)
            screen.ShowAssetsDownloadingErrorDialog(TryAgain);
        else
            screen.ShowContentErrorDialog(TryAgain);

        void TryAgain()
        {
            Cause = null;
            onRetry();
        }
    }

    /// <summary>Ends the program, unless he is reading of it already.</summary>
    public void End(Exception cause)
    {
        if (Cause is not null)
            return;
        (Cause, IsUntold) = (cause, true);
        world.Quit();
    }
}
