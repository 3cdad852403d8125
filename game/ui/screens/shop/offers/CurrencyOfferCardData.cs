namespace Vortane.Core.UI.Screens.Shop;

public class CurrencyOfferCardData
{
    public string OfferId { get; init; } = "";

    /// <summary>The amount that the player gets.</summary>
    public int CurrencyCount { get; init; }

    public PurchaseMethod PurchaseMethod { get; init; }

    /// <summary>Null if only an advertisement can pay for it.</summary>
    public IPrice? Price { get; init; }

    public bool LimitedAdPurchase { get; init; }

    public int AdPurchaseLeft { get; init; }
}
