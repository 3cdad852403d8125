namespace Vortane.Meta.Features.Inventory.Seed;

/// <summary>
/// What a new player owns. The identifiers written here become those of his own things, so that nothing doubles when the
/// start has to be tried again.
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
