/*
 * Saves the ids of taken offers, copied from the model at each save.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class ArenaOffersSectionDataSyncService(ArenaOffersSectionModel model, ArenaOffersDataProvider provider)
    : ModelSyncService(model, () => provider.SaveAsync(new ArenaOffersSectionEntity { PurchasedOffers = [.. model.PurchasedOffers] }));
