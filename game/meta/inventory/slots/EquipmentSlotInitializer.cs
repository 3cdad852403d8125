/*
 * Loads the player's slots: configs first, because the converter's factory needs them, then the
 * stored records, which are filtered, corrected and put into the storage. The equipment storage
 * must be filled before, since a slot whose item is not found there is emptied. With three upgrade
 * entries the highest level is 2, so a stored 5 becomes 2.
 */
namespace Vortane.Meta.Features.Inventory.Slot;

public sealed class EquipmentSlotInitializer(
    InventoryItemStorage<EquipmentItemModel> equipment,
    EquipmentSlotFactory factory,
    EquipmentSlotRepository repository,
    EquipmentSlotConverter converter,
    EquipmentSlotStorage storage,
    EquipmentSlotStorageSyncService syncService,
    World world,
    string slotLabel)
{
    public async Task InitializeAsync()
    {
        var configs = (await world.Content.LoadLabel<EquipmentSlotConfig>(slotLabel)).ToDictionary(config => config.Type);
        factory.Init(configs);
        // Records of a type without a config are dropped before the conversion, where the factory
        // would throw.
        storage.Init((await repository.GetAllAsync())
            .Where(slot => configs.ContainsKey(slot.Type))
            .Select(slot => Correct(converter.ConvertToModel(slot)))
            .ToDictionary(slot => slot.Type));
        syncService.StartSync();
    }

    /// <summary>Leaves out what can only come from a record that was edited by hand: no server admits a player with it.</summary>
    private EquipmentSlotModel Correct(EquipmentSlotModel slot) => slot with
    {
        Level = Math.Clamp(slot.Level, 0, slot.MaxLevel),
        EquipmentId = equipment.TryGet(slot.EquipmentId, out var item) && item.Config.Type == slot.Type ? item.Id : "",
    };
}
