/*
 * Binds the seed service and the data source it depends on, both as single.
 */
namespace Vortane.Meta.Features.Inventory.Seed;

public sealed class SeedInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<InventorySeedDataSource>().ToSelf().Single();
        container.Bind<InventorySeedService>().ToSelf().Single();
    }
}
