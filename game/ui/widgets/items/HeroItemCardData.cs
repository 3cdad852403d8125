namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public record struct HeroItemCardData : IHeroItemCardData, IInventoryItemCardData, IIdentifiable<string>
{
    /// <summary>Whether the player owns the hero.</summary>
    public bool IsAvailable { get; set; }

    public bool IsSelected { get; set; }

    /// <summary>Whether the player is looking at this hero.</summary>
    public bool IsHighlighted { get; set; }

    /// <summary>The player's balance of the currency that buys the hero.</summary>
    public CurrencyModel? PriceCurrency { get; set; }

    public HeroItemModel Hero { get; set; }

    public readonly string Id => Hero.Id;
    public readonly HeroClass Class => Hero.Config.Class;
    public readonly Sprite? Icon => Hero.Config.GetLargeIcon();
    public readonly EntityRarity Rarity => Hero.Config.Rarity;

    public static HeroItemCardData From(HeroItemModel hero, bool isAvailable, bool isSelected, bool isHighlighted, CurrencyModel? priceCurrency) =>
        new() { Hero = hero, IsAvailable = isAvailable, IsSelected = isSelected, IsHighlighted = isHighlighted, PriceCurrency = priceCurrency };
}
