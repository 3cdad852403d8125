/*
 * Registers what the hero feature needs, each as a single instance. Sharing matters: the storage
 * that HeroService changes must be the one that is synced, and the factory that HeroInitializer
 * fills must be the one that the converter uses.
 */
namespace Vortane.Meta.Features.Inventory.Hero;

/// <param name="heroLabel">Names all heroes.</param>
public sealed class HeroInstaller(string heroLabel) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<HeroInitializer>().ToSelf().WithArgs(heroLabel).Single();
        container.Bind<HeroItemFactory>().ToSelf().Single();
        container.Bind<IInventoryItemConverter<HeroItemModel>>().To<HeroItemConverter>().Single();
        container.Bind<InventoryItemStorage<HeroItemModel>>().ToSelf().Single();
        container.Bind<HeroSelectionDataProvider>().ToSelf().Single();
        container.Bind<InventoryItemStorageSyncService<HeroItemModel>>().ToBoth().Single();
        container.Bind<HeroSelectionModel>().ToSelf().Single();
        container.Bind<HeroSelectionModelSyncService>().ToBoth().Single();
        container.Bind<HeroService>().ToSelf().Single();
    }
}
