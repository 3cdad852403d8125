/*
 * Gives the factory and the service the same configs, loads the owned equipment, and starts
 * syncing once that has finished.
 */
namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>Loads the equipment there is and what of it the player owns.</summary>
public sealed class EquipmentInitializer(
    EquipmentItemFactory factory,
    EquipmentService service,
    InventoryItemStorageSyncService<EquipmentItemModel> storageSyncService,
    World world,
    string equipmentLabel)
{
    public async Task InitializeAsync(IReadOnlyList<InventoryItemEntity> inventoryItems)
    {
        var configs = (await world.Content.LoadLabel<EquipmentItemConfig>(equipmentLabel)).ToDictionary(config => config.Id);
        factory.Init(configs);
        service.Init(configs);
        // The list also serves the heroes, so items whose config is not among the equipment are
        // left out.
        await storageSyncService.LoadAsync(inventoryItems.Where(item => configs.ContainsKey(item.ConfigId)));
        storageSyncService.StartSync();
    }
}
