/*
 * Reports when the mission briefing is shown and hidden. Both go through one method and differ
 * only in the action, "Show" or "Close"; hiding counts as closing, whatever caused it.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class BriefingAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService)
    : BaseAnalyticsObserver<UIMissionBriefingModal>(analyticsMediator, campaignService)
{
    protected override void Subscribe(UIMissionBriefingModal observable)
    {
        Subscriptions.Add(observable.Shown, () => Report("Show"));
        Subscriptions.Add(observable.Hidden, () => Report("Close"));
    }

    private void Report(string action) => _analyticsMediator.SendCustomEvent(new GameBriefingEventData(Mission.Index, Mission.WavesPassed, action));
}
