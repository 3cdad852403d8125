namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>An item that the player owns.</summary>
public record struct EquipmentItemCardData : IEquipmentItemCardData, IInventoryItemCardData, IIdentifiable<string>
{
    public EquipmentItemModel Equipment { get; set; }

    public readonly string Id => Equipment.Id;
    public readonly EquipmentType Type => Equipment.Config.Type;
    public readonly HeroClass? Class => Equipment.Config.IsClassItem ? Equipment.Config.HeroClass : null;
    public readonly Sprite? Icon => Equipment.Config.GetMediumIcon();
    public readonly EntityRarity Rarity => Equipment.Rarity;

    public static EquipmentItemCardData From(EquipmentItemModel equipment) => new() { Equipment = equipment };
}
