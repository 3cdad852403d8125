namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Reports what is bought in a section of the shop.</summary>
public abstract class OffersAnalyticsObserver<T>(IAnalyticsMediator analyticsMediator, CampaignService campaignService) : BaseAnalyticsObserver<T>(analyticsMediator, campaignService)
    where T : class
{
    protected void Report(IOfferModel offer) => _analyticsMediator.SendCustomEvent(new ShopProductPurchasedEventData(offer.Id, Mission.Index, Mission.WavesPassed));
}
