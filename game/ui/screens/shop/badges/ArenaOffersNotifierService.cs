/*
 * Keeps the IDs of seen arena offers in a set that is loaded from local data on first use. Card
 * badges query and add single IDs, while the tab badge asks whether any available offer is still
 * missing from the set.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Remembers which gifts the player has seen.</summary>
public sealed class ArenaOffersNotifierService(ArenaOffersService service, ILocalDataProvider dataProvider) : IShopNotifierMember
{
    public const string DataKey = "ArenaOffersNotifier";

    private HashSet<string>? _viewedOffers;

    public bool IsViewed => IsAllViewed();

    public IReadOnlySet<string> GetViewedOffers() => Viewed();

    public bool IsOfferViewed(string offerId) => Viewed().Contains(offerId);

    /// <inheritdoc cref="DailyOffersNotifierService.SetViewed"/>
    public void SetOfferViewed(string offerId)
    {
        // Add returns false for a known ID, so repeated calls from a visible card don't write the
        // data again.
        if (Viewed().Add(offerId))
            dataProvider.Set(DataKey, new NotifierData { ViewedOffers = [.. Viewed()] });
    }

    /// <summary>Locked gifts have no card yet that the player could have seen.</summary>
    public bool IsAllViewed() => service.GetOffers().Offers.All(offer => !offer.IsAvailable || IsOfferViewed(offer.Id));

    /// <summary>
    /// Missing data or a null array gives an empty set.
    /// </summary>
    private HashSet<string> Viewed() =>
        _viewedOffers ??= dataProvider.TryGet<NotifierData>(DataKey, out var data) && data?.ViewedOffers is { } viewed ? [.. viewed] : [];

    public sealed class NotifierData
    {
        public string[]? ViewedOffers;
    }
}
