using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>The only place where the menu starts a battle, for its price in energy.</summary>
public sealed class BattleStartService(
    ILogger<BattleStartService> logger,
    IStateMachine stateMachine,
    EnergyModel energyModel,
    CurrencyService currencyService)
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

        StartBattle();
        return true;
    }

    private void StartBattle()
    {
        currencyService.Deduct(EnergyCurrency, EnergyForBattle);
        stateMachine.EnterAsync<GameConnectingToMatchState>().Forget();
    }
}
