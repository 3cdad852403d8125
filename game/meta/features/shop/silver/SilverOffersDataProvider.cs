/*
 * Loads and saves the silver section's state as one cloud record.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SilverOffersDataProvider(IOnlineData data) : CloudRecord<SilverOffersSectionEntity>(data, "SilverOffers");
