/*
 * Loads and saves the stored state of all cases as one record.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class CaseOffersDataProvider(IOnlineData data) : CloudRecord<CaseOffersSectionEntity>(data, "CaseOffers");
