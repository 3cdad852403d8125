/*
 * Passes all slots to each write, even if one changed, because UpdateAsync replaces the whole
 * record.
 */
namespace Vortane.Meta.Features.Inventory.Slot;

public sealed class EquipmentSlotStorageSyncService(EquipmentSlotStorage storage, EquipmentSlotRepository repository, EquipmentSlotConverter converter)
    : ModelSyncService(storage, () => repository.UpdateAsync(storage.Select(converter.ConvertToEntity)));
