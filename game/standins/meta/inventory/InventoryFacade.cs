/*
 * Builds the selected hero, the equipped items and the slots anew at each call, from the config
 * collections and the equipment enum; nothing is remembered between calls.
 */
namespace Vortane.Core;

/// <summary>Owns the first hero and the first weapon that there are.</summary>
public sealed class InventoryFacade(IConfigCollection<HeroItemConfig> heroes, IConfigCollection<EquipmentItemConfig> equipment)
{
    /// <summary>
    /// At least one hero config must exist, or First throws.
    /// </summary>
    public HeroItemModel GetSelectedHero() => new(heroes.First(), 1);

    /// <summary>
    /// With no equipment configs the list is empty; otherwise it holds one common item at level 1.
    /// </summary>
    public IReadOnlyList<EquippedItem> GetEquippedItems() => [.. equipment.Take(1).Select(item => new EquippedItem(new(item, EntityRarity.Common), 1))];

    public IReadOnlyList<EquipmentSlotModel> GetAllSlots() => [.. Enum.GetValues<EquipmentType>().Select(type => new EquipmentSlotModel(type, 1))];
}

public sealed record HeroItemModel(HeroItemConfig Config, int Level);

public sealed record EquippedItem(EquipmentItemModel Model, int Level);

public sealed record EquipmentItemModel(EquipmentItemConfig Config, EntityRarity Rarity);

public sealed record EquipmentSlotModel(EquipmentType Type, int Level);
