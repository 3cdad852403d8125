/*
 * Saves the gold section by copying the live model into a new entity. Only the bonus flag, the
 * timestamp and the advertisements left are kept; products and prices come from the config again.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class GoldOffersSectionDataSyncService(GoldOffersSectionModel model, GoldOffersDataProvider provider)
    : ModelSyncService(model, () => provider.SaveAsync(new GoldOffersSectionEntity
    {
        PurchaseBonusActive = model.PurchaseBonusActive,
        UpdateTimestamp = model.UpdateTimestamp,
        Offers = [.. model.Offers.Select(offer => new GoldOfferEntity { Id = offer.Id, AdPurchaseLeft = offer.AdPurchaseLeft })],
    }));
