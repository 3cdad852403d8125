namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>What an item changes in its wearer from one rarity on.</summary>
public sealed class EquipmentRarityPropertiesConfig
{
    /// <summary>Given by its place among the others.</summary>
    public EntityRarity Rarity { get; private set; }

    /// <summary>Only that of the highest rarity reached counts.</summary>
    [field: Authored] public EquipmentPropertyModificationConfig MainProperty { get; init; }

    /// <summary>That of each rarity reached counts, but once for each property.</summary>
    [field: Authored] public EquipmentPropertyModificationConfig PersistentProperty { get; init; }

    public void SetRarity(EntityRarity rarity) => Rarity = rarity;
}
