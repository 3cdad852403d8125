using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Loads everything that belongs to the player, then opens the tutorial battle or the menu.</summary>
public sealed class GamePostAuthInitializationClientState(
    IStateMachine stateMachine,
    IUIService uiService,
    Container container,
    World world,
    StartFailure startFailure,
    UIProgressWarning progressWarning,
    CampaignService campaignService,
    TutorialService tutorialService,
    TutorialLaunchParameters tutorialLaunchParameters) : IState
{
    /// <summary>Later steps use what earlier ones have loaded. Each one can be repeated after a failure.</summary>
    private static readonly Func<Container, Task>[] Steps =
    [
        services => services.Resolve<PlayerInitializer>().InitializeAsync(),
        services => services.Resolve<CurrencyInitializer>().InitializeAsync(),
        services => services.Resolve<InventoryInitializer>().InitializeAsync(),
        services => services.Resolve<CampaignInitializer>().InitializeAsync(),
        services => services.Resolve<ReceivedLootInitializer>().InitializeAsync(),
        services => services.Resolve<GachaInitializer>().InitializeAsync(),
        services => services.Resolve<ShopInitializer>().InitializeAsync(),
        services => services.Resolve<DailyRewardInitializer>().InitializeAsync(),
        services => services.Resolve<EnergyInitializer>().InitializeAsync(),
        services => services.Resolve<AdBonusInitializer>().InitializeAsync(),
        services => services.Resolve<TutorialInitializer>().InitializeAsync(),
        services => services.Resolve<IAdsService>().InitializeAsync(),
        services => services.Resolve<AdsInitializer>().InitializeAsync(),
        services => services.Resolve<AnalyticsInitializer>().InitializeAsync(),
        services => services.Resolve<TimeInitializer>().InitializeAsync(),
    ];

    public async Task EnterAsync()
    {
        // Otherwise the screen would be black after the sign-in.
        await uiService.ShowAsync<UILoadingScreen>();
        foreach (var step in Steps)
            await startFailure.RetryIfFailsAsync(() => step(container));
        await progressWarning.ShowAllAsync();
        container.Resolve<ClientMetaDataService>().TrackClientStart();
        await startFailure.RetryIfFailsAsync(() => ShouldLaunchBattleTutorial() ? stateMachine.EnterAsync<GameConnectingToMatchState>() : stateMachine.EnterMenuAsync());
    }

    public Task ExitAsync() => Task.CompletedTask;

    /// <remarks>A new player who was started to join a server gets the tutorial at the next start.</remarks>
    private bool ShouldLaunchBattleTutorial() =>
        world.Device.Option("-join") is null
        && campaignService.GetProgress().CurrentMission.Config.TutorialRunnerTemplate is { } runner && runner.Exists()
        && !string.IsNullOrEmpty(runner.StageId)
        && !tutorialLaunchParameters.SkipAllTutorial
        && tutorialLaunchParameters.ShouldLaunchBattleTutorial
        && !tutorialService.IsStageCompleted(runner.StageId);
}
