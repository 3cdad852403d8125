/*
 * Pairs each closing of an advertisement with the placement named when it started, since the
 * closing event brings only a result. Rewarded and interstitial advertisements keep separate
 * placements, so one kind can't overwrite the other's. Revenue data takes no part in this and goes
 * straight to the mediator.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Reports advertisements that were seen to their end, and what each of them has earned.</summary>
public sealed class AdsServiceAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService) : BaseAnalyticsObserver<IAdsService>(analyticsMediator, campaignService)
{
    /// <summary>
    /// Stays empty until the first rewarded video starts, and keeps its value after closing until
    /// the next start replaces it.
    /// </summary>
    private string _lastRewardedAdPlacement = "";
    private string _lastInterstitialAdPlacement = "";

    protected override void Subscribe(IAdsService observable)
    {
        // The start only stores the placement; a report is made at closing, when the result is
        // known.
        Subscriptions.Add<Action<string>>(placement => _lastRewardedAdPlacement = placement, on => observable.RewardedVideoStarted += on, off => observable.RewardedVideoStarted -= off);
        Subscriptions.Add<Action<AdShowResult>>(ReportRewarded, on => observable.RewardedVideoClosed += on, off => observable.RewardedVideoClosed -= off);
        Subscriptions.Add<Action<string>>(placement => _lastInterstitialAdPlacement = placement, on => observable.InterstitialVideoStarted += on, off => observable.InterstitialVideoStarted -= off);
        Subscriptions.Add<Action<AdShowResult>>(ReportInterstitial, on => observable.InterstitialVideoClosed += on, off => observable.InterstitialVideoClosed -= off);
        Subscriptions.Add<Action<AdImpressionData>>(_analyticsMediator.SendAdRevenue, on => observable.ImpressionDataReady += on, off => observable.ImpressionDataReady -= off);
    }

    private void ReportRewarded(AdShowResult result)
    {
        // An unsuccessful show sends nothing. The mission is read now, at closing, not when the
        // video started.
        if (result.Success)
            _analyticsMediator.SendCustomEvent(new RewardedAdShowedEventData(_lastRewardedAdPlacement, Mission.Index, Mission.WavesPassed));
    }

    private void ReportInterstitial(AdShowResult result)
    {
        if (result.Success)
            _analyticsMediator.SendCustomEvent(new InterstitialAdShowedEventData(_lastInterstitialAdPlacement, Mission.Index, Mission.WavesPassed));
    }
}
