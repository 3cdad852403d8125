namespace Vortane.Meta.Features.Shop;

/// <summary>
/// Sells a currency for another one, or for an advertisement. The number of advertisements in a period may be limited.
/// </summary>
public abstract class PosterOfferConfig : CurrencyOfferConfig, INormalised
{
    [field: Authored] public PurchaseMethod PurchaseMethod { get; init; } = PurchaseMethod.Currency;

    [field: Authored] public bool LimitedAdPurchase { get; init; }

    [field: Authored] public int AdPurchaseLimit { get; init; } = 3;

    /// <summary>Offers for a limited number of advertisements have one too.</summary>
    [field: Authored] public Price? Price { get; init; }

    public bool ShowPrice => PurchaseMethod == PurchaseMethod.Currency || ShowAdLimit;

    public bool ShowAdLimit => PurchaseMethod == PurchaseMethod.Advertising && LimitedAdPurchase;

    /// <summary>The number of advertisements in each period.</summary>
    public int AdPurchases => ShowAdLimit ? AdPurchaseLimit : 0;

    /// <summary>Whether it is ever sold for its price.</summary>
    protected virtual bool NeedsPrice => PurchaseMethod == PurchaseMethod.Currency;

    void INormalised.Normalise(string address)
    {
        if (NeedsPrice && Price is null)
            throw new InvalidOperationException($"Offer '{Id}' is sold for a currency, so it needs a price.");
    }
}
