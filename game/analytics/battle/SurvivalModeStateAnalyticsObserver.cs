/*
 * Follows one battle mode from initialization to completion and sends an event for each. The
 * observer may be attached before or after the mode is initialized, and both cases lead to the
 * same handler.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Reports that a battle has begun, and how it has ended.</summary>
public sealed class SurvivalModeStateAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService)
    : BaseAnalyticsObserver<SurvivalModeState>(analyticsMediator, campaignService)
{
    protected override void Subscribe(SurvivalModeState modeState)
    {
        // A mode that is already initialized has raised its event before anyone listened here, so
        // the start is reported directly instead of being waited for.
        if (modeState.IsInitialized)
            OnBattleInitialized(modeState);
        else
            Subscriptions.Add<Action<BattleModeState>>(OnBattleInitialized, on => modeState.Initialized += on, off => modeState.Initialized -= off);
        Subscriptions.Add<Action<BattleModeState, BattleModeResult, TimeSpan>>(OnBattleCompleted, on => modeState.Completed += on, off => modeState.Completed -= off);
    }

    private void OnBattleInitialized(BattleModeState modeState) => _analyticsMediator.SendCustomEvent(new BattleStartedEventData(Mission.Index, Mission.WavesPassed));

    /// <summary>
    /// The result is sent under its enum name; the completion time is not part of the report.
    /// </summary>
    private void OnBattleCompleted(BattleModeState modeState, BattleModeResult result, TimeSpan completionTime) =>
        _analyticsMediator.SendCustomEvent(new BattleCompletedEventData(result.ToString(), Mission.Index, Mission.WavesPassed));
}
