using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Brings up everything that belongs to the player, then leads him into the tutorial battle or to the menu.</summary>
public sealed class GamePostAuthInitializationClientState(
    IStateMachine stateMachine,
    PlayerInitializer playerInitializer,
    CurrencyInitializer currencyInitializer,
    InventoryInitializer inventoryInitializer,
    CampaignInitializer campaignInitializer,
    GachaInitializer gachaInitializer,
    ShopInitializer shopInitializer,
    DailyRewardInitializer dailyRewardInitializer,
    EnergyInitializer energyInitializer,
    AdBonusInitializer adBonusInitializer,
    TutorialInitializer tutorialInitializer,
    IAdsService adsService,
    AdsInitializer adsInitializer,
    AnalyticsInitializer analyticsInitializer,
    TimeInitializer timeInitializer,
    ClientMetaDataService clientMetaDataService,
    CampaignService campaignService,
    TutorialService tutorialService,
    TutorialLaunchParameters tutorialLaunchParameters) : IState
{
    public async Task EnterAsync()
    {
        await playerInitializer.InitializeAsync();
        await currencyInitializer.InitializeAsync();
        await inventoryInitializer.InitializeAsync();
        await campaignInitializer.InitializeAsync();
        await gachaInitializer.InitializeAsync();
        await shopInitializer.InitializeAsync();
        await dailyRewardInitializer.InitializeAsync();
        await energyInitializer.InitializeAsync();
        await adBonusInitializer.InitializeAsync();
        await tutorialInitializer.InitializeAsync();
        await adsService.InitializeAsync();
        await adsInitializer.InitializeAsync();
        await analyticsInitializer.InitializeAsync();
        await timeInitializer.InitializeAsync();
        clientMetaDataService.TrackClientStart();

        if (ShouldLaunchBattleTutorial())
        {
            await stateMachine.EnterAsync<GameConnectingToMatchState>();
            return;
        }

        await stateMachine.EnterMenuAsync();
    }

    public Task ExitAsync() => Task.CompletedTask;

    private bool ShouldLaunchBattleTutorial() =>
        campaignService.Model.CurrentMission.Config.TutorialRunnerTemplate is { } runner && runner.Exists()
        && !string.IsNullOrEmpty(runner.StageId)
        && !tutorialLaunchParameters.SkipAllTutorial
        && tutorialLaunchParameters.ShouldLaunchBattleTutorial
        && !tutorialService.IsStageCompleted(runner.StageId);
}
