/*
 * Listens for collected daily rewards and sends one event for each. The reward is named by its
 * config's identifier, while the mission is read from the current progress when the event arrives.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class DailyRewardServiceAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService)
    : BaseAnalyticsObserver<DailyRewardService>(analyticsMediator, campaignService)
{
    protected override void Subscribe(DailyRewardService observable) =>
        Subscriptions.Add<Action<DailyRewardCollectedEventArgs>>(Report, on => observable.RewardCollected += on, off => observable.RewardCollected -= off);

    private void Report(DailyRewardCollectedEventArgs args) =>
        _analyticsMediator.SendCustomEvent(new DailyRewardCollectedEventData(args.Config.Id, Mission.Index, Mission.WavesPassed));
}
