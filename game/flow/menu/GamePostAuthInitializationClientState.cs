using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Brings up everything that belongs to the player, then leads him into the tutorial battle or to the menu.</summary>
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
    /// <summary>Later ones use what earlier ones have loaded. Each may run again after it has failed.</summary>
    private static readonly Func<Container, Task>[] Steps =
    [
        services => services.Resolve<PlayerInitializer>().InitializeAsync(),
        services => services.Resolve<CurrencyInitializer>().InitializeAsync(),
        services => services.Resolve<InventoryInitializer>().InitializeAsync(),
        services => services.Resolve<CampaignInitializer>().InitializeAsync(),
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
        // Between signing in and what comes next the screen would be black.
        await uiService.ShowAsync<UILoadingScreen>();
        foreach (var step in Steps)
            await SucceedAsync(() => step(container));
        await progressWarning.TellAsync();
        container.Resolve<ClientMetaDataService>().TrackClientStart();
        await SucceedAsync(() => ShouldLaunchBattleTutorial() ? stateMachine.EnterAsync<GameConnectingToMatchState>() : stateMachine.EnterMenuAsync());
    }

    public Task ExitAsync() => Task.CompletedTask;

    /// <summary>Does a step, again and again if the player wants it.</summary>
    private async Task SucceedAsync(Func<Task> step)
    {
        while (true)
        {
            try
            {
                await step();
                return;
            }
            catch (Exception failure) when (!world.IsQuitting)
            {
                world.Log.Exception(failure, "The player's things could not be brought up.");
                var answer = new TaskCompletionSource();
                await startFailure.ShowAsync(failure, failure is ServiceException, answer.SetResult);
                await answer.Task;
            }
        }
    }

    /// <remarks>A newcomer who is on his way to a server has his first battle after the next start.</remarks>
    private bool ShouldLaunchBattleTutorial() =>
        world.Device.Option("-join") is null
        && campaignService.GetProgress().CurrentMission.Config.TutorialRunnerTemplate is { } runner && runner.Exists()
        && !string.IsNullOrEmpty(runner.StageId)
        && !tutorialLaunchParameters.SkipAllTutorial
        && tutorialLaunchParameters.ShouldLaunchBattleTutorial
        && !tutorialService.IsStageCompleted(runner.StageId);
}
