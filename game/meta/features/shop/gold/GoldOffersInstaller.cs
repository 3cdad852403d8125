/*
 * Binds the gold section's classes as single instances, so that the service that changes the model
 * and the sync that saves it share one model.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class GoldOffersInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<GoldOffersDataProvider>().ToSelf().Single();
        container.Bind<GoldOffersSectionModel>().ToSelf().Single();
        container.Bind<GoldOffersService>().ToSelf().Single();
        container.Bind<GoldOffersSectionDataSyncService>().ToBoth().Single();
        container.Bind<GoldOffersInitializer>().ToSelf().Single();
    }
}
