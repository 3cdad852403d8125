/*
 * Restores or draws the daily offers, and starts saving only then, so that no unfilled model is
 * written.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class DailyOffersInitializer(DailyOffersService service, DailyOffersDataProvider dataProvider, DailyOffersSectionDataSyncService syncService)
{
    public async Task InitializeAsync(DailyOffersSectionConfig config)
    {
        service.Initialize(config, await dataProvider.LoadAsync());
        syncService.StartSync();
    }
}
