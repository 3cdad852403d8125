/*
 * Loads the saved gold section, fills the service with it and only then starts the sync, which
 * reads the filled model.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class GoldOffersInitializer(GoldOffersService service, GoldOffersDataProvider dataProvider, GoldOffersSectionDataSyncService syncService)
{
    public async Task InitializeAsync(GoldOffersSectionConfig config)
    {
        service.Initialize(config, await dataProvider.LoadAsync());
        syncService.StartSync();
    }
}
