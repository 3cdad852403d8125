/*
 * Sends one event for each reward that the gacha service announces, so the number of reports
 * follows the number of RewardReceived events, with the mission read anew for each.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class GachaServiceAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService) : BaseAnalyticsObserver<GachaService>(analyticsMediator, campaignService)
{
    protected override void Subscribe(GachaService observable) =>
        Subscriptions.Add<Action<GachaRewardReceivedEventArgs>>(Report, on => observable.RewardReceived += on, off => observable.RewardReceived -= off);

    private void Report(GachaRewardReceivedEventArgs args) =>
        _analyticsMediator.SendCustomEvent(new GachaRolledEventData(args.Config.Id, args.RewardId, Mission.Index, Mission.WavesPassed));
}
