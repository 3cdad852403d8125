/*
 * Holds the player's belongings as plain records over authored configs, and a facade that makes
 * them up on request. Nothing is stored: each call builds new records from the config collections,
 * all at level 1.
 */
namespace Vortane.Core;

public enum EntityRarity
{
    Common = 0,
    Uncommon = 1,
    Rare = 2,
    Epic = 3,
    Legendary = 4,
}

public enum EquipmentType
{
    Weapon = 0,
    Armor = 1,
    Boots = 2,
    Gadget = 3,
}

/// <summary>A hero as the player owns him.</summary>
public sealed class HeroItemConfig : ScriptableConfig
{
    [Authored] private UnitConfig _config = null!;

    public UnitConfig Config => _config;
}

public sealed record HeroItemModel(HeroItemConfig Config, int Level);

public sealed record EquipmentItemModel(EquipmentItemConfig Config, EntityRarity Rarity);

public sealed record EquippedItem(EquipmentItemModel Model, int Level);

public sealed record EquipmentSlotModel(EquipmentType Type, int Level);

/// <summary>Owns the first hero and the first weapon that there are.</summary>
public sealed class InventoryFacade(IConfigCollection<HeroItemConfig> heroes, IConfigCollection<EquipmentItemConfig> equipment)
{
    /// <summary>
    /// Throws when there are no heroes, since First needs at least one.
    /// </summary>
    public HeroItemModel GetSelectedHero() => new(heroes.First(), 1);

    /// <summary>
    /// Unlike the hero, missing equipment is no error: Take(1) of nothing gives an empty list.
    /// </summary>
    public IReadOnlyList<EquippedItem> GetEquippedItems() => [.. equipment.Take(1).Select(item => new EquippedItem(new(item, EntityRarity.Common), 1))];

    /// <summary>
    /// Follows the enum, so a new equipment type gets its slot here by itself.
    /// </summary>
    public IReadOnlyList<EquipmentSlotModel> GetAllSlots() => [.. Enum.GetValues<EquipmentType>().Select(type => new EquipmentSlotModel(type, 1))];
}
