namespace Vortane.Core.UI.Screens.Shop;

public class CurrencyOfferCardData
{
    public string OfferId { get; init; } = "";

    /// <summary>What it gives.</summary>
    public int CurrencyCount { get; init; }

    public PurchaseMethod PurchaseMethod { get; init; }

    /// <summary>None where only a poster pays.</summary>
    public IPrice? Price { get; init; }

    public bool LimitedAdPurchase { get; init; }

    public int AdPurchaseLeft { get; init; }
}
