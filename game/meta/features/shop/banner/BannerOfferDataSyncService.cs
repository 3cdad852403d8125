/*
 * Saves the purchased flag alone, since the variants come from the config.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class BannerOfferDataSyncService(BannerOfferModel model, BannerOfferDataProvider provider)
    : ModelSyncService(model, () => provider.SetAsync(new BannerOfferEntity(model.IsPurchased)));
