namespace Vortane.Meta.Features.Inventory.Slot;

/// <summary>A place for one item. Its level belongs to the player, so it is the same for all heroes.</summary>
/// <param name="EquipmentId">Of the player's item; empty when the slot is.</param>
public sealed record EquipmentSlotModel(EquipmentType Type, EquipmentSlotConfig Config, int Level, string EquipmentId) : IUpgradeableLevel
{
    public int MaxLevel => Config.Upgrades.Length - 1;
}
