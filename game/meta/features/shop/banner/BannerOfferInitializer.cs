/*
 * Loads the flag, prepares the variants from it, and starts saving only when the model is filled.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class BannerOfferInitializer(BannerOfferService service, BannerOfferDataProvider dataProvider, BannerOfferDataSyncService syncService)
{
    public async Task InitializeAsync(BannerOfferConfig config)
    {
        service.Initialize(config, await dataProvider.GetAsync());
        syncService.StartSync();
    }
}
