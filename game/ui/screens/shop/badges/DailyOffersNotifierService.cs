/*
 * Stores for each daily offer the ID of the product last seen, so that an offer counts as new
 * again when its product changes. Checks compare the stored ID with the current product from the
 * service. The dictionary is loaded on first use and saved whenever an entry changes.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Remembers which product the player saw last in each slot of the daily offers.</summary>
public sealed class DailyOffersNotifierService(DailyOffersService offersService, ILocalDataProvider dataProvider) : IShopNotifierMember
{
    public const string DataKey = "DailyOffersNotifier";

    private Dictionary<string, string>? _viewedOffers;

    public bool IsViewed => IsAllViewed();

    public IReadOnlyDictionary<string, string> GetViewedOffers() => Viewed();

    public bool IsOfferViewed(string offerId, string productId) => Viewed().TryGetValue(offerId, out var viewed) && viewed == productId;

    public bool IsOfferViewed(string offerId) => IsOfferViewed(offerId, GetProduct(offerId));

    /// <summary>Cards call this repeatedly; only changes are written.</summary>
    public void SetViewed(string offerId)
    {
        if (IsOfferViewed(offerId))
            return;
        // Overwrites the earlier product: if "x" was stored and the offer now holds "y", the check
        // above fails and "y" takes its place.
        Viewed()[offerId] = GetProduct(offerId);
        dataProvider.Set(DataKey, new NotifierData { ViewedOffers = Viewed() });
    }

    public bool IsAllViewed() => offersService.GetOffers().Offers.All(offer => IsOfferViewed(offer.Id, offer.Product.Entity.Id));

    private string GetProduct(string offerId) => offersService.GetOffers().GetOffer(offerId).Product.Entity.Id;

    /// <summary>
    /// Loads once; missing data gives an empty dictionary, so every offer starts as unseen.
    /// </summary>
    private Dictionary<string, string> Viewed() =>
        _viewedOffers ??= dataProvider.TryGet<NotifierData>(DataKey, out var data) && data?.ViewedOffers is { } viewed ? new(viewed) : [];

    public sealed class NotifierData
    {
        public Dictionary<string, string>? ViewedOffers;
    }
}
