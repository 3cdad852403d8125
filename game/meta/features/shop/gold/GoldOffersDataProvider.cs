/*
 * Loads and saves the gold section's state as one cloud record.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class GoldOffersDataProvider(IOnlineData data) : CloudRecord<GoldOffersSectionEntity>(data, "GoldOffers");
