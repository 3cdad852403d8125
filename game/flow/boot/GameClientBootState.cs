/*
 * Sets up device, log, version label and audio, asks about policy and consent, then runs
 * EnterGameAsync. That part loads geo data and assets, initialises configuration, services and
 * sign-in, and enters GameClientAuthState. If it fails, StartFailure shows a dialog whose button
 * runs EnterGameAsync again, so the earlier steps aren't repeated.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Prepares the client, then starts the game: loading screen, download, configuration, services, sign-in.</summary>
public sealed class GameClientBootState(
    World world,
    Preferences preferences,
    IStateMachine stateMachine,
    IAuthServiceFacade authServiceFacade,
    IPolicyService policyService,
    IConsentService consentService,
    UIServiceComponents uiServiceComponents,
    AudioSettingsInitializer audioSettingsInitializer,
    IUIService uiService,
    IConfigRepository configRepository,
    IGameServicesCore gameServices,
    IGeoService geoService,
    StartFailure startFailure) : IState
{
    public async Task EnterAsync()
    {
        InitializeGeneral();
        // The game continues, whatever the player answers.
        await policyService.CheckPolicy();
        await consentService.InitializeAsync();
        await EnterGameAsync();
    }

    public Task ExitAsync() => Task.CompletedTask;

    private void InitializeGeneral()
    {
        world.Device.TargetFrameRate = preferences.TargetFrameRate;
        world.Device.KeepAwake = true;
        world.Log.Filter = preferences.LogLevel;
        // Not awaited: the start goes on while the console loads, and doesn't stop if that fails.
        if (preferences.IsDevMode)
            DebugConsoleHelper.EnableConsoleAsync().Forget();
        uiServiceComponents.GameVersion.SceneObject.Active = true;
        uiServiceComponents.GameVersion.Set(world.Device.ApplicationVersion);
        audioSettingsInitializer.Initialize();
    }

    /// <summary>Runs again when the player asks for it after a failure.</summary>
    private async Task EnterGameAsync()
    {
        var loadingScreen = await uiService.ShowAsync<UILoadingScreen>();
        // Chooses the dialog for a failure. Errors in the geo data or the download count as online
        // trouble; after that they count as a problem on this device, such as a configuration that
        // can't be initialised.
        var isOnline = true;
        try
        {
            await geoService.Load();
            await DownloadAssetsAsync(loadingScreen);
            isOnline = false;
            await InitializeGameAsync();
        }
        catch (Exception failure)
        {
            // A damaged file on this device is downloaded again at the next try.
            await startFailure.ShowAsync(failure, isOnline, () => startFailure.EndIfFailsAsync(EnterGameAsync).Forget());
            // The retry is a separate run, started by the button, so this one has to end as failed
            // and not go on to sign-in. StartFailure.Cause is already set by ShowAsync, which
            // keeps EndIfFailsAsync from quitting while the player reads the dialog.
            throw;
        }

        // Outside the try, so an error from the sign-in state doesn't bring up the dialog for
        // downloads or content.
        await stateMachine.EnterAsync<GameClientAuthState>();
    }

    private Task DownloadAssetsAsync(UILoadingScreen loadingScreen)
    {
        // OnError stays unset, because the downloader rethrows and EnterGameAsync shows the
        // failure.
        var callbacks = new AssetsDownloadingCallbacks
        {
            OnSizeReceived = bytes =>
            {
                // Nothing to download, for example 0 bytes when all is cached: the normal layout
                // stays and no progress follows.
                if (bytes < 1)
                {
                    loadingScreen.SetMainLayoutActive(true);
                    return;
                }

                loadingScreen.SetAssetsDownloadingLayoutActive(true);
                loadingScreen.SetAssetsDownloadingSize(bytes);
            },
            OnProgressChanged = status => loadingScreen.SetAssetsDownloadingProgress(status.Total, status.Done),
            OnCompleted = () => loadingScreen.SetMainLayoutActive(true),
        };
        return new AssetsDownloader(world.Content).DownloadAssetsAsync(preferences.PreloadingLabel, callbacks);
    }

    private async Task InitializeGameAsync()
    {
        // One after the other, and the first failure stops the rest. Sign-in has to be initialised
        // before GameClientAuthState reads its AuthType.
        await configRepository.InitializeAsync();
        await gameServices.InitializeAsync();
        await authServiceFacade.InitializeAsync();
    }
}
