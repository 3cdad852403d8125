/*
 * Saves, for each case in the model, the two values from which the rest is derived. Cases no
 * longer in the config are not in the model, so they are not written.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class CaseOffersSectionDataSyncService(CaseOffersSectionModel model, CaseOffersDataProvider provider)
    : ModelSyncService(model, () => provider.SaveAsync(new CaseOffersSectionEntity
    {
        Offers = [.. model.Offers.Select(offer => new CaseOfferEntity { Id = offer.Id, FreeDrawUseTimestamp = offer.FreeDrawUseTimestamp, TotalDrawsCount = offer.TotalDrawsCount })],
    }));
