namespace Vortane.Core.UI.Screens.Shop;

public sealed class GoldOfferCardData : CurrencyOfferCardData
{
    /// <summary>It gives twice as much.</summary>
    public bool PurchaseBonusActive { get; init; }
}
