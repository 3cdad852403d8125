/*
 * Binds the parts of the daily section as single instances. They have to share one
 * DailyOffersSectionModel, because the service changes it and the sync service saves from it.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class DailyOffersInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<DailyOffersDataProvider>().ToSelf().Single();
        container.Bind<DailyOffersSectionModel>().ToSelf().Single();
        container.Bind<DailyOffersService>().ToBoth().Single();
        container.Bind<DailyOffersSectionDataSyncService>().ToBoth().Single();
        container.Bind<DailyOffersInitializer>().ToSelf().Single();
        container.Bind<DailyOffersNotifierService>().ToBoth().Single();
    }
}
