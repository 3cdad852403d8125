/*
 * Passes purchased case offers to the Report method inherited from OffersAnalyticsObserver; only
 * the subscription is specific to cases.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class CaseOffersServiceAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService)
    : OffersAnalyticsObserver<CaseOffersService>(analyticsMediator, campaignService)
{
    protected override void Subscribe(CaseOffersService observable) =>
        Subscriptions.Add<Action<ICaseOfferModel>>(Report, on => observable.Purchased += on, off => observable.Purchased -= off);
}
