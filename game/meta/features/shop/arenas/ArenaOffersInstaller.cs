/*
 * Binds the parts of the arena section as single instances. They have to share one
 * ArenaOffersSectionModel, because the service changes it and the sync service saves from it.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class ArenaOffersInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ArenaOffersDataProvider>().ToSelf().Single();
        container.Bind<ArenaOffersSectionModel>().ToSelf().Single();
        container.Bind<ArenaOffersService>().ToBoth().Single();
        container.Bind<ArenaOffersSectionDataSyncService>().ToBoth().Single();
        container.Bind<ArenaOffersInitializer>().ToSelf().Single();
        container.Bind<ArenaOffersNotifierService>().ToBoth().Single();
    }
}
