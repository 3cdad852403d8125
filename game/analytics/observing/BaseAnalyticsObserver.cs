namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Watches a part of the game and reports its events, with the player's progress, to the analytics services.</summary>
public abstract class BaseAnalyticsObserver<T> : ObjectObserver<T> where T : class
{
    protected readonly IAnalyticsMediator _analyticsMediator;
    protected readonly CampaignService _campaignService;

    protected BaseAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService) =>
        (_analyticsMediator, _campaignService) = (analyticsMediator, campaignService);

    /// <summary>The mission that the player is in at the moment.</summary>
    protected ICampaignMissionProgressModel Mission => _campaignService.GetProgress().CurrentMission;
}
