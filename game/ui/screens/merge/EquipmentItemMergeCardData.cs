/*
 * Carries what a merge card draws: flags set by the cards panel, and values computed from Item on
 * each read. Item must be set before those are read, as a default value has none; From sets it and
 * leaves the flags false.
 */
namespace Vortane.Core.UI.Screens;

public record struct EquipmentItemMergeCardData : IEquipmentItemCardData, IInventoryItemCardData, IIdentifiable<string>
{
    /// <summary>Whether the player can select it.</summary>
    public bool IsSelectionAvailable { get; set; }

    /// <summary>Whether the player has enough equal items for a merge.</summary>
    public bool IsPossibleMerge { get; set; }

    public bool IsEquipped { get; set; }

    public bool IsSelected { get; set; }

    public EquipmentItemModel Item { get; set; }

    public readonly string Id => Item.Id;
    public readonly EquipmentType Type => Item.Config.Type;
    public readonly HeroClass? Class => Item.Config.IsClassItem ? Item.Config.HeroClass : null;
    public readonly Sprite? Icon => Item.Config.GetMediumIcon();
    public readonly EntityRarity Rarity => Item.Rarity;
    /// <summary>
    /// Uses "at least", so an item above its configured maximum also counts as finished.
    /// </summary>
    public readonly bool IsMaxRarity => Item.Rarity >= Item.Config.MaxRarity;

    public static EquipmentItemMergeCardData From(EquipmentItemModel equipment) => new() { Item = equipment };
}
