/*
 * Binds the parts of the case section as single instances. They have to share one
 * CaseOffersSectionModel, because the service changes it and the sync service saves from it.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class CaseOffersInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<CaseOffersDataProvider>().ToSelf().Single();
        container.Bind<CaseOffersSectionModel>().ToSelf().Single();
        container.Bind<CaseOffersService>().ToBoth().Single();
        container.Bind<CaseOffersSectionDataSyncService>().ToBoth().Single();
        container.Bind<CaseOffersInitializer>().ToSelf().Single();
        container.Bind<CaseOffersNotifierService>().ToBoth().Single();
    }
}
