/*
 * Connects purchases of daily offers to the inherited Report method, so reporting is shared with
 * the case offers.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class DailyOffersServiceAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService)
    : OffersAnalyticsObserver<DailyOffersService>(analyticsMediator, campaignService)
{
    protected override void Subscribe(DailyOffersService observable) =>
        Subscriptions.Add<Action<IDailyOfferModel>>(Report, on => observable.Purchased += on, off => observable.Purchased -= off);
}
