/*
 * Reports what the player does in the energy offer window, as one event type with a different
 * action for each signal.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class EnergyOfferAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService)
    : BaseAnalyticsObserver<UIEnergyOfferModal>(analyticsMediator, campaignService)
{
    protected override void Subscribe(UIEnergyOfferModal observable)
    {
        Subscriptions.Add(observable.ModalWindow.Shown, () => Report("Show"));
        // Tied to the close button rather than to the window being hidden, so "Close" stands for a
        // press of that button.
        Subscriptions.Add(observable.CloseButton.Clicked, () => Report("Close"));
        Subscriptions.Add(observable.AdWatchEvent, () => Report("RV"));
        Subscriptions.Add(observable.PurchaseEvent, () => Report("Purchase"));
        Subscriptions.Add(observable.NotEnoughCurrencyEvent, () => Report("Redirect"));
    }

    private void Report(string action) => _analyticsMediator.SendCustomEvent(new GameNoEnergyEventData(Mission.Index, Mission.WavesPassed, action));
}
