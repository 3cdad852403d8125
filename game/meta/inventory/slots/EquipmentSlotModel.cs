namespace Vortane.Meta.Features.Inventory.Slot;

/// <summary>A place for one item. It belongs to the player, so whichever hero he chooses finds its level there.</summary>
/// <param name="EquipmentId">Of the player's item; empty when the slot is.</param>
public sealed record EquipmentSlotModel(EquipmentType Type, EquipmentSlotConfig Config, int Level, string EquipmentId) : IUpgradeableLevel
{
    public int MaxLevel => Config.Upgrades.Length - 1;
}
