/*
 * Copies a gold offer into plain card data. The values are those of the moment, so a change in the
 * offer shows only after From is called again.
 */
namespace Vortane.Core.UI.Screens.Shop;

public sealed class GoldOfferCardData : CurrencyOfferCardData
{
    /// <summary>Whether it gives twice as much.</summary>
    public bool PurchaseBonusActive { get; init; }

    public static GoldOfferCardData From(IGoldOfferModel offer) => new()
    {
        OfferId = offer.Id,
        CurrencyCount = offer.Product.Quantity,
        PurchaseMethod = offer.PurchaseMethod,
        Price = offer.Price,
        LimitedAdPurchase = offer.LimitedAdPurchase,
        AdPurchaseLeft = offer.AdPurchaseLeft,
        PurchaseBonusActive = offer.PurchaseBonusActive,
    };
}
