/*
 * Reports silver offers as they are bought. The inherited Report takes any IOfferModel, so it fits
 * the narrower Purchased handler without a wrapper.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class SilverOffersServiceAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService)
    : OffersAnalyticsObserver<SilverOffersService>(analyticsMediator, campaignService)
{
    protected override void Subscribe(SilverOffersService observable) =>
        Subscriptions.Add<Action<ISilverOfferModel>>(Report, on => observable.Purchased += on, off => observable.Purchased -= off);
}
