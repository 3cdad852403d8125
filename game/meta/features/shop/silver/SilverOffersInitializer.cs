/*
 * Loads the saved silver section, builds the service's offers from it and starts the sync last,
 * once the model is filled.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SilverOffersInitializer(SilverOffersService service, SilverOffersDataProvider dataProvider, SilverOffersSectionDataSyncService syncService)
{
    public async Task InitializeAsync(SilverOffersSectionConfig config)
    {
        service.Initialize(config, await dataProvider.LoadAsync());
        syncService.StartSync();
    }
}
