/*
 * Turns additions and deductions of currency into get and spend events. Both handlers go through
 * TryTake, which joins the placement registered in CurrencyPlacements with the currency's report
 * key. If either is missing, nothing is sent.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Reports where currencies come from and go to, for changes whose placement was registered right before.</summary>
public sealed class CurrencyServiceAnalyticsObserver(
    IAnalyticsMediator analyticsMediator, CampaignService campaignService, CurrencyAnalyticsKeys currencyAnalyticsKeys, CurrencyPlacements currencyPlacements)
    : BaseAnalyticsObserver<CurrencyService>(analyticsMediator, campaignService)
{
    private readonly CurrencyAnalyticsKeys _currencyAnalyticsKeys = currencyAnalyticsKeys;
    private readonly CurrencyPlacements _currencyPlacements = currencyPlacements;

    protected override void Subscribe(CurrencyService observable)
    {
        Subscriptions.Add<Action<string, long>>(ReportGet, on => observable.Added += on, off => observable.Added -= off);
        Subscriptions.Add<Action<string, long>>(ReportSpend, on => observable.Deducted += on, off => observable.Deducted -= off);
    }

    /// <summary>
    /// Here the wave parameter is the mission's TotalWaves, unlike the WavesPassed that the other
    /// observers send.
    /// </summary>
    private void ReportGet(string id, long count)
    {
        if (TryTake(id, out var placement, out var key))
            _analyticsMediator.SendCustomEvent(new CurrencyGetEventData(placement, Mission.Index, Mission.TotalWaves, count, key));
    }

    private void ReportSpend(string id, long count)
    {
        if (TryTake(id, out var placement, out var key))
            _analyticsMediator.SendCustomEvent(new CurrencySpendEventData(placement, Mission.Index, Mission.TotalWaves, count, key));
    }

    /// <summary>A change of a currency without a key uses up the placement, too.</summary>
    private bool TryTake(string id, [NotNullWhen(true)] out string? placement, [NotNullWhen(true)] out string? key)
    {
        // Taken before the key is looked up, so that it is cleared in every case. With "revive"
        // registered, a deduction of a currency without a key sends nothing, and the next change
        // finds no placement instead of a stale "revive".
        placement = _currencyPlacements.ConsumePlacement();
        // The lookup below is skipped when there is no placement, and an out parameter must be set
        // on that path as well.
        key = null;
        return placement is not null && _currencyAnalyticsKeys.Keys.TryGetValue(id, out key);
    }
}
