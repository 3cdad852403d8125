/*
 * Describes one first item, which SeedAsync skips when the equipment storage already contains its
 * Id.
 */
namespace Vortane.Meta.Features.Inventory.Seed;

public sealed class EquipmentSeedConfig
{
    [field: Authored] public string Id { get; init; } = null!;

    [field: Authored] public EquipmentItemConfig Equipment { get; init; } = null!;

    [field: Authored] public EntityRarity Rarity { get; init; }
}
