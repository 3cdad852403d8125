/*
 * Saves the silver section's timestamp and advertisements left. The payment method isn't saved,
 * because SilverOfferModel works it out from that count.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SilverOffersSectionDataSyncService(SilverOffersSectionModel model, SilverOffersDataProvider provider)
    : ModelSyncService(model, () => provider.SaveAsync(new SilverOffersSectionEntity
    {
        UpdateTimestamp = model.UpdateTimestamp,
        Offers = [.. model.Offers.Select(offer => new SilverOfferEntity { Id = offer.Id, AdPurchaseLeft = offer.AdPurchaseLeft })],
    }));
