namespace Vortane.Meta.Features.Inventory.Seed;

public sealed class EquipmentSlotSeedConfig
{
    [field: Authored("slot")] public EquipmentType Type { get; init; }

    [field: Authored] public int Level { get; init; }

    /// <summary>The identifier of one of the items above; empty for an empty slot.</summary>
    [field: Authored] public string EquipmentId { get; init; } = "";
}
