/*
 * Fills the arena section from its config and stored data, and starts saving only then, so that no
 * unfilled model is written.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class ArenaOffersInitializer(ArenaOffersService service, ArenaOffersDataProvider dataProvider, ArenaOffersSectionDataSyncService syncService)
{
    public async Task InitializeAsync(ArenaOffersSectionConfig config)
    {
        service.Initialize(config, await dataProvider.LoadAsync());
        syncService.StartSync();
    }
}
