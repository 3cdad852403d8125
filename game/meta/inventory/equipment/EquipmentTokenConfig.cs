namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>What the slot of one type is upgraded with.</summary>
public sealed class EquipmentTokenConfig : CurrencyConfig
{
    [field: Authored("slot")] public EquipmentType Type { get; init; }
}
