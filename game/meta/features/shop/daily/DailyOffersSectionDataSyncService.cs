/*
 * Saves each slot with its product, its purchase and the products it showed before, along with the
 * time of the update. Without the earlier products, a slot could repeat one after a restart.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class DailyOffersSectionDataSyncService(DailyOffersSectionModel model, DailyOffersDataProvider provider)
    : ModelSyncService(model, () => provider.SaveAsync(new DailyOffersSectionEntity
    {
        UpdateTimestamp = model.UpdateTimestamp,
        Offers =
        [
            .. model.Offers.Select(offer => new DailyOfferEntity
            {
                Id = offer.Id,
                Product = offer.Product.Entity.Id,
                PreviousProducts = [.. offer.PreviousProducts],
                Purchased = offer.IsPurchased,
            }),
        ],
    }));
