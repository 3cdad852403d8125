/*
 * Loads and saves the ids of the arena offers already taken.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class ArenaOffersDataProvider(IOnlineData data) : CloudRecord<ArenaOffersSectionEntity>(data, "ArenaOffers");

public sealed class ArenaOffersSectionEntity
{
    public string[]? PurchasedOffers;
}
