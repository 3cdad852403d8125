/*
 * Carries the offer id, arena and wave count of a shop purchase, as filled in by
 * OffersAnalyticsObserver.Report.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record ShopProductPurchasedEventData(string productId, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "ShopProductPurchased";

    public Dictionary<string, object?> Parameters { get; } = new() { ["productId"] = productId, ["arenaId"] = arenaId, ["waveNumber"] = waveNumber };
}
