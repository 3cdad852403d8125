namespace Vortane.Meta.Features.Inventory.Seed;

/// <summary>
/// What a new player owns. The identifiers written here are used for the player's items, so that nothing is doubled
/// when the first start has to be repeated.
/// </summary>
public sealed class InventorySeedConfig : Asset
{
    [field: Authored] public HeroSeedConfig[] HeroSeeds { get; init; } = [];

    /// <summary>The identifier of one of the heroes above.</summary>
    [field: Authored] public string SelectedHeroId { get; init; } = null!;

    [field: Authored] public EquipmentSeedConfig[] EquipmentSeeds { get; init; } = [];

    [field: Authored]
    public EquipmentSlotSeedConfig[] EquipmentSlotSeeds { get; init; } =
    [
        new() { Type = EquipmentType.RangeWeapon },
        new() { Type = EquipmentType.Head },
        new() { Type = EquipmentType.Body },
        new() { Type = EquipmentType.Arms },
        new() { Type = EquipmentType.Legs },
        new() { Type = EquipmentType.Feet },
    ];
}
