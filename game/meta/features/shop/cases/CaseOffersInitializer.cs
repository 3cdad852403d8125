/*
 * Restores the cases from config and stored data, and starts saving only then, so that no unfilled
 * model is written.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class CaseOffersInitializer(CaseOffersService service, CaseOffersDataProvider dataProvider, CaseOffersSectionDataSyncService syncService)
{
    public async Task InitializeAsync(CaseOffersSectionConfig config)
    {
        service.Initialize(config, await dataProvider.LoadAsync());
        syncService.StartSync();
    }
}
