/*
 * Binds the silver section's classes, its notifier included, as single instances, so that the
 * service changes the same model that the sync service saves.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SilverOffersInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<SilverOffersDataProvider>().ToSelf().Single();
        container.Bind<SilverOffersSectionModel>().ToSelf().Single();
        container.Bind<SilverOffersService>().ToBoth().Single();
        container.Bind<SilverOffersSectionDataSyncService>().ToBoth().Single();
        container.Bind<SilverOffersInitializer>().ToSelf().Single();
        container.Bind<SilverOffersNotifierService>().ToBoth().Single();
    }
}
