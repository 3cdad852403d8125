namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>What an item changes in its wearer from a certain rarity on.</summary>
public sealed class EquipmentRarityPropertiesConfig
{
    /// <summary>Set by its index in the list.</summary>
    public EntityRarity Rarity { get; private set; }

    /// <summary>Only the one of the highest reached rarity is used.</summary>
    [field: Authored] public EquipmentPropertyModificationConfig MainProperty { get; init; }

    /// <summary>Those of all reached rarities are used, but only one for each property.</summary>
    [field: Authored] public EquipmentPropertyModificationConfig PersistentProperty { get; init; }

    public void SetRarity(EntityRarity rarity) => Rarity = rarity;
}
