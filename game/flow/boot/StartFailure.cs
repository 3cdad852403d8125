namespace Vortane.Core;

/// <summary>
/// An error that keeps the player from the menu or from a battle. If the program ends with one, its exit code is 1.
/// </summary>
public sealed class StartFailure(IUIService uiService, World world)
{
    /// <summary>Reset when the player asks for another try.</summary>
    public Exception? Cause { get; private set; }

    /// <summary>Whether the player hasn't been told yet. Then the program reports the error when it ends.</summary>
    public bool IsUntold { get; private set; }

    /// <summary>Runs the start. If it fails without the player reading about it, the program ends.</summary>
    public async Task EndIfFailsAsync(Func<Task> start)
    {
        try
        {
            await start();
        }
        catch (Exception failure) when (IsReal(failure))
        {
            End(failure);
            throw;
        }
    }

    /// <summary>Runs a part of the way to the menu, and repeats it after a failure if the player wants that.</summary>
    public async Task RetryIfFailsAsync(Func<Task> part)
    {
        while (true)
        {
            try
            {
                await part();
                return;
            }
            catch (Exception failure) when (IsReal(failure))
            {
                world.Log.Exception(failure, "The way to the menu is blocked.");
                await ShowUntilRetryAsync(failure);
            }
        }
    }

    /// <summary>Shows the failure to the player until he wants to try again.</summary>
    public async Task ShowUntilRetryAsync(Exception cause)
    {
        var answer = new TaskCompletionSource();
        await ShowAsync(cause, cause is ServiceException, answer.SetResult);
        await answer.Task;
    }

    /// <summary>Shows the failure to the player, with a button to try again. If that is impossible, the program ends.</summary>
    /// <param name="isOnline">
    /// Whether the cause is outside of this device, so that another try may help. Otherwise something is wrong with the
    /// game on this device.
    /// </param>
    public async Task ShowAsync(Exception cause, bool isOnline, Action onRetry)
    {
        UILoadingScreen screen;
        try
        {
            screen = await uiService.ShowAsync<UILoadingScreen>();
        }
        catch when (!world.IsQuitting)
        {
            End(cause);
            throw;
        }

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

    /// <summary>What is cancelled has not failed: the game has gone another way meanwhile.</summary>
    private bool IsReal(Exception failure) => !world.IsQuitting && failure is not OperationCanceledException;

    /// <summary>Ends the program, unless the player is already reading about a failure.</summary>
    private void End(Exception cause)
    {
        if (Cause is not null)
            return;
        (Cause, IsUntold) = (cause, true);
        world.Quit();
    }
}
