namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>What upgrades one slot of the equipment.</summary>
public sealed class EquipmentTokenConfig : CurrencyConfig
{
    [field: Authored("slot")] public EquipmentType Type { get; init; }
}
