/*
 * Follows the offer banner through being shown, hidden, clicked and confirmed. Each of the four
 * has its own event type, and all carry the same offer identifier.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class BannerOfferAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService)
    : BaseAnalyticsObserver<UIBannerOfferView>(analyticsMediator, campaignService)
{
    private const string OfferId = "starter_pack";

    protected override void Subscribe(UIBannerOfferView observable)
    {
        // The event is built inside the handler, so the mission is read when the banner is shown,
        // not when the observer subscribes. The same holds for the other three.
        Subscriptions.Add(observable.Shown, () => Report(new OfferShowEventData(OfferId, Mission.Index, Mission.WavesPassed)));
        Subscriptions.Add(observable.Hidden, () => Report(new OfferCloseEventData(OfferId, Mission.Index, Mission.WavesPassed)));
        Subscriptions.Add<Action>(() => Report(new OfferClickEventData(OfferId, Mission.Index, Mission.WavesPassed)), on => observable.Clicked += on, off => observable.Clicked -= off);
        Subscriptions.Add<Action>(() => Report(new OfferConfirmedEventData(OfferId, Mission.Index, Mission.WavesPassed)), on => observable.Confirmed += on, off => observable.Confirmed -= off);
    }

    private void Report(IAnalyticsEventData data) => _analyticsMediator.SendCustomEvent(data);
}
