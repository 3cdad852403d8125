namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>Tokens of one kind, and what a tooltip says about them.</summary>
public record struct EquipmentTokenCardData : ICurrencyCardData, ITooltipData, IIdentifiable<string>
{
    public CurrencyModel Currency { get; set; }

    public readonly string Id => Currency.Id;
    public readonly Sprite? Icon => Currency.Config.GetMediumIcon();

    // Balances have 64 bits, numbers on cards only 32.
    public readonly int Count => (int)Math.Min(Currency.Count, int.MaxValue);

    public readonly string Title => Currency.Config.Name.ToString();
    public readonly string Description => Currency.Config.Description.ToString();

    public static EquipmentTokenCardData From(CurrencyModel currency) => new() { Currency = currency };
}
