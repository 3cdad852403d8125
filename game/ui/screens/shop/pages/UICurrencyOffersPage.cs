/*
 * Handles a press on a currency offer for the pages derived from it. PurchaseOffer either
 * redirects the player or hands the purchase to UIPosterPurchase, with PurchaseOfferAsync as the
 * step that buys and ShowPurchase as the step that shows the rewards.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Sells a currency. A player with too little of the other currency is led to where that is sold.</summary>
public abstract class UICurrencyOffersPage<TOffer, TCard, TData> : UIOffersPage<TOffer, TCard, TData>
    where TOffer : class, IPosterOfferModel
    where TCard : UICurrencyOfferCard<TData>
    where TData : CurrencyOfferCardData
{
    [Authored] private UIPosterPurchase _posterPurchase = null!;

    private IUIService _uiService = null!;
    private CurrencyService _currencyService = null!;

    [Inject]
    public void CurrencyConstructor(IUIService uiService, CurrencyService currencyService) => (_uiService, _currencyService) = (uiService, currencyService);

    protected abstract Task<PurchaseResult> PurchaseOfferAsync(string offerId);

    /// <summary>
    /// Each offer brings its own template, and a missing one stops Init with the offer's id in the
    /// message.
    /// </summary>
    protected override SceneObject GetTemplate(TOffer offer) => offer.Template ?? throw new InvalidOperationException($"Offer '{offer.Id}' needs a template for its card.");

    protected override string GetOfferId(TData data) => data.OfferId;

    protected override void PurchaseOffer(string offerId)
    {
        var offer = Section.GetOffer(offerId);
        // Only an offer with a currency price is checked against the player's balance. One for an
        // advertisement goes straight on to the purchase.
        if (offer is { PurchaseMethod: PurchaseMethod.Currency, Price: { } price } && !_currencyService.HasEnough(price))
            _uiService.RedirectToShopForCurrency(_currencyService.Configs[price.CurrencyId]);
        else
            _posterPurchase.Begin(() => PurchaseOfferAsync(offerId), rewards => ShowPurchase(offerId, rewards));
    }
}
