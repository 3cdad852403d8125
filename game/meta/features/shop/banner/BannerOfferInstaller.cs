/*
 * Binds the parts of the banner offer as single instances, so that the service which changes the
 * model and the sync service which saves it share one.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class BannerOfferInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<BannerOfferDataProvider>().ToSelf().Single();
        container.Bind<BannerOfferModel>().ToSelf().Single();
        container.Bind<BannerOfferDataSyncService>().ToBoth().Single();
        container.Bind<BannerOfferService>().ToSelf().Single();
        container.Bind<BannerOfferInitializer>().ToSelf().Single();
    }
}
