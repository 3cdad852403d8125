/*
 * Binds the sets section's classes as single instances around two shared models.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SetOffersInstaller : IInstaller
{
    public void Install(Container container)
    {
        // Both models have the same type, so they are passed as arguments, daily first. The sync
        // and the service must get the same two instances, or changes wouldn't be saved.
        var daily = new SetOffersSubsectionModel();
        var weekly = new SetOffersSubsectionModel();
        container.Bind<SetOffersDataProvider>().ToSelf().Single();
        container.Bind<SetOffersSectionsDataSyncService>().ToBoth().WithArgs(daily, weekly).Single();
        container.Bind<SetOffersService>().ToBoth().WithArgs(daily, weekly).Single();
        container.Bind<SetOffersInitializer>().ToSelf().Single();
    }
}
