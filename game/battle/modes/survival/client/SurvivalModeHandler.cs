using Corestone.Runtime.FSM;

namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>
/// Turns the state of a survival battle into what the player sees around the fight, and stores the player's progress.
/// </summary>
public sealed class SurvivalModeHandler(
    SurvivalModeGlobalConfig modeGlobalConfig, IMissionConfig missionConfig, SurvivalModeState modeState, SurvivalWaveSpawnerCollection spawners,
    PlayerCollectionDecorator players, IUIBattleMediator uiBattleMediator, UIPointerFacade pointerFacade, UISurvivalModePanel modePanel, SimulationTime simulationTime,
    IStateMachine stateMachine, PlayerService playerService, CampaignService campaignService, CampaignProgressSyncService campaignProgressSyncService,
    LootItemCollection lootItemCollection) : IDisposable
{
    private readonly Subscriptions _subscriptions = new();
    private readonly SurvivalSpawnerVisualController _spawnerVisualController = new(modeState, spawners, pointerFacade);
    private readonly SurvivalPanelController _panelController = new(modeGlobalConfig, (SurvivalModeConfig)missionConfig.BattleMode!, modeState, modePanel);
    private readonly MissionTimerController _missionTimerController = new(modeState, simulationTime, uiBattleMediator.Hud.MissionTimer);
    private readonly SurvivalEndOfMatchController _endOfMatchController = new(modeState, players, stateMachine, uiBattleMediator, playerService, lootItemCollection);

    public void Initialize()
    {
        _spawnerVisualController.Initialize();
        _panelController.Initialize();
        _missionTimerController.Initialize();
        _endOfMatchController.CameBack += OnModeCompleted;
        _endOfMatchController.Initialize();
        _subscriptions.Add<Action<BattleModeState, BattleModeResult, TimeSpan>>(
            OnModeCompleted, on => modeState.Completed += on, off => modeState.Completed -= off);
    }

    public void Dispose()
    {
        _spawnerVisualController.Dispose();
        _panelController.Dispose();
        _missionTimerController.Dispose();
        _endOfMatchController.CameBack -= OnModeCompleted;
        _endOfMatchController.Dispose();
        _subscriptions.Dispose();
    }

    private void OnModeCompleted(BattleModeState state, BattleModeResult result, TimeSpan completionTime)
    {
        var wave = modeState.Wave.Index;
        // Players who have helped others in their mission make no progress of their own.
        if (campaignService.GetProgress().CurrentMission.Config.Id == missionConfig.Id)
        {
            campaignService.UpdateProgress(result == BattleModeResult.Win ? wave + 1 : wave);
            WriteProgressAsync().Forget();
        }

        if (result is BattleModeResult.Win or BattleModeResult.Fail)
            state.World.Log.Info(result == BattleModeResult.Win ? "Player won" : "Player failed");
    }

    /// <summary>Written at once, so that the progress is safe even if the program ends now.</summary>
    private async Task WriteProgressAsync()
    {
        try
        {
            await campaignProgressSyncService.ForceSyncAsync();
        }
        finally
        {
            // After a failure it tries again every few seconds.
            campaignProgressSyncService.StartSync();
        }
    }
}
