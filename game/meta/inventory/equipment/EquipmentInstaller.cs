/*
 * Binds the equipment services and passes the label to the initializer, which loads the configs
 * with it.
 */
namespace Vortane.Meta.Features.Inventory.Equipment;

/// <param name="equipmentLabel">Names all equipment, weapons too.</param>
public sealed class EquipmentInstaller(string equipmentLabel) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<EquipmentInitializer>().ToSelf().WithArgs(equipmentLabel).Single();
        container.Bind<EquipmentItemFactory>().ToSelf().Single();
        // The converter, storage and sync service are generic, and closing them over
        // EquipmentItemModel keeps these bindings apart from those for other item models.
        container.Bind<IInventoryItemConverter<EquipmentItemModel>>().To<EquipmentItemConverter>().Single();
        container.Bind<InventoryItemStorage<EquipmentItemModel>>().ToSelf().Single();
        container.Bind<InventoryItemStorageSyncService<EquipmentItemModel>>().ToBoth().Single();
        container.Bind<EquipmentService>().ToSelf().Single();
        container.Bind<EquipmentMergeService>().ToSelf().Single();
    }
}
