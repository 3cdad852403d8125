/*
 * Holds two prices for one level, whose number EquipmentSlotConfig sets from the entry's array
 * index.
 */
namespace Vortane.Meta.Features.Inventory.Slot;

/// <summary>What reaching a level costs.</summary>
public sealed class EquipmentSlotUpgradeConfig
{
    public int Level { get; internal set; }

    [field: Authored] public Price SoftPrice { get; init; } = null!;

    [field: Authored] public Price TokenPrice { get; init; } = null!;
}
