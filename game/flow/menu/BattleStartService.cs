using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The only place where the menu starts a battle, for its price in energy.</summary>
public sealed class BattleStartService(
    ILogger<BattleStartService> logger,
    IStateMachine stateMachine,
    EnergyModel energyModel,
    CurrencyService currencyService,
    CampaignService campaignService,
    StartFailure startFailure,
    IUIService uiService,
    World world)
{
    private string EnergyCurrency => energyModel.Config.CurrencyId;

    private int EnergyForBattle => energyModel.Config.EnergyForBattle;

    /// <summary>False if there is too little energy; then nothing has happened.</summary>
    public bool TryStart()
    {
        var balance = currencyService.Get(EnergyCurrency).Count;
        var cost = EnergyForBattle;
        if (balance < cost)
        {
            logger.LogInfo($"Player doesn't have enough energy for battle ({cost} > {balance})");
            return false;
        }

        StartBattleAsync().Forget();
        return true;
    }

    /// <summary>
    /// Loads the battle that the menu offers. It begins while the menu is open, so that the player need not wait after
    /// PLAY.
    /// </summary>
    public async Task ReadBattleAsync()
    {
        foreach (var data in campaignService.GetProgress().CurrentMission.Config.Scenes)
        {
            var scene = await data.Scene.Load(world.Content);
            foreach (var root in scene.Roots)
            {
                if (root.GetBelow<BattleInstaller>(inactive: true) is { } battle)
                    await battle.BattleMediatorTemplate.Load(world.Content);
            }
        }
    }

    private async Task StartBattleAsync()
    {
        var reading = ReadBattleAsync();
        if (!reading.IsCompleted)
            await uiService.ShowAsync<UILoadingScreen>();
        try
        {
            await reading;
        }
        catch (Exception failure) when (!world.IsQuitting)
        {
            // Told before it costs anything; the menu has more to offer than this battle.
            logger.LogError($"The battle can't be read: {failure.Message}");
            await startFailure.ShowUntilRetryAsync(failure);
            await stateMachine.EnterMenuAsync();
            return;
        }

        currencyService.Deduct(EnergyCurrency, EnergyForBattle);
        await stateMachine.EnterAsync<GameConnectingToMatchState>();
    }
}
