namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>The currency for upgrading the slots of one type.</summary>
public sealed class EquipmentTokenConfig : CurrencyConfig
{
    [field: Authored("slot")] public EquipmentType Type { get; init; }
}
