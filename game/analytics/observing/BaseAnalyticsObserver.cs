namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Watches a part of the game and tells the analytics services what happens there, and how far the player is.</summary>
public abstract class BaseAnalyticsObserver<T> : ObjectObserver<T> where T : class
{
    protected readonly IAnalyticsMediator _analyticsMediator;
    protected readonly CampaignService _campaignService;

    protected BaseAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService) =>
        (_analyticsMediator, _campaignService) = (analyticsMediator, campaignService);

    /// <summary>The mission that the player is in at the moment.</summary>
    protected ICampaignMissionProgressModel Mission => _campaignService.GetProgress().CurrentMission;
}
