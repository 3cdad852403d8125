namespace Vortane.Meta.Features.Inventory.Slot;

public sealed class EquipmentSlotInitializer(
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
        factory.Init((await world.Content.LoadLabel<EquipmentSlotConfig>(slotLabel)).ToDictionary(config => config.Type));
        storage.Init((await repository.GetAllAsync()).Select(converter.ConvertToModel).ToDictionary(slot => slot.Type));
        syncService.StartSync();
    }
}
