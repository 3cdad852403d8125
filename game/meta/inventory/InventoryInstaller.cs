namespace Vortane.Meta.Features.Inventory;

/// <summary>Binds currencies, heroes, equipment and slots. Each label names a folder or a list of configs.</summary>
public sealed class InventoryInstaller : SceneInstaller
{
    [Authored] private string _currencyLabel = null!;
    [Authored] private string _equipmentLabel = null!;
    [Authored] private string _heroLabel = null!;
    [Authored] private string _slotLabel = null!;
    [Authored] private AssetRef<InventorySeedConfig> _seedConfig = new();

    public override void Install(Container container)
    {
        container.Bind<InventoryItemRepository>().ToSelf().Single();
        container.Bind<InventoryInitializer>().ToSelf().WithArgs(_seedConfig).Single();
        container.Bind<InventoryFacade>().ToSelf().Single();
        new CurrencyInstaller(_currencyLabel).Install(container);
        new EquipmentInstaller(_equipmentLabel).Install(container);
        new HeroInstaller(_heroLabel).Install(container);
        new SlotInstaller(_slotLabel).Install(container);
        new SeedInstaller().Install(container);
    }
}
