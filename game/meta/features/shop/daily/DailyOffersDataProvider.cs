/*
 * Loads and saves the daily offers and their update time together.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class DailyOffersDataProvider(IOnlineData data) : CloudRecord<DailyOffersSectionEntity>(data, "DailyOffers");
