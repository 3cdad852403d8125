namespace Vortane.Meta.Features.Inventory.Slot;

/// <summary>A stored slot.</summary>
public readonly record struct EquipmentSlotEntity(EquipmentType Type, int Level, string EquipmentId);

/// <summary>The part of it that is stored under the name of its type.</summary>
public struct EquipmentSlotEntityData
{
    public int Level;
    public string? EquipmentId;
}

public sealed class EquipmentSlotRepository(IOnlineData data)
{
    public const string DataKey = "EquipmentSlots";

    public async Task<IEnumerable<EquipmentSlotEntity>> GetAllAsync()
    {
        var slots = await data.LoadOrSetAsideAsync<Dictionary<EquipmentType, EquipmentSlotEntityData>>(DataKey) ?? [];
        return slots.Select(slot => new EquipmentSlotEntity(slot.Key, slot.Value.Level, slot.Value.EquipmentId ?? ""));
    }

    /// <summary>Replaces all earlier records.</summary>
    public Task UpdateAsync(IEnumerable<EquipmentSlotEntity> entities) => data.SaveAsync(
        DataKey, entities.ToDictionary(slot => slot.Type, slot => new EquipmentSlotEntityData { Level = slot.Level, EquipmentId = slot.EquipmentId }));
}
