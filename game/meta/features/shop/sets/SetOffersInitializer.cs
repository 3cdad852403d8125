/*
 * Loads both saved groups of sets, one after the other, fills the service with them and starts the
 * sync last, when both models hold their offers.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SetOffersInitializer(SetOffersService service, SetOffersDataProvider dataProvider, SetOffersSectionsDataSyncService syncService)
{
    public async Task InitializeAsync(SetOffersSectionConfig config)
    {
        var daily = await dataProvider.GetDailyAsync();
        var weekly = await dataProvider.GetWeeklyAsync();
        service.Initialize(config, daily, weekly);
        syncService.StartSync();
    }
}
