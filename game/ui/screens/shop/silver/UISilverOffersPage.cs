/*
 * Lists the silver offers and buys them through the injected service. CreateCardData copies each
 * offer model into the data its card shows. Between Init and Dispose, the service's Updated event
 * rebuilds the cards, so injection has to come before Init.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Sells coins.</summary>
public sealed class UISilverOffersPage : UICurrencyOffersPage<ISilverOfferModel, UISilverOfferCard, SilverOfferCardData>
{
    private SilverOffersService _offerService = null!;

    protected override IOffersSectionModel<ISilverOfferModel> Section => _offerService.GetOffers();

    [Inject]
    public void Constructor(SilverOffersService offerService) => _offerService = offerService;

    public override void Init()
    {
        base.Init();
        _offerService.Updated += UpdateCards;
    }

    public override void Dispose()
    {
        // Mirrors the subscription in Init; without it, the service would hold on to this page and
        // update its cards after disposal.
        _offerService.Updated -= UpdateCards;
        base.Dispose();
    }

    protected override Task<PurchaseResult> PurchaseOfferAsync(string offerId) => _offerService.PurchaseAsync(offerId);

    protected override SilverOfferCardData CreateCardData(ISilverOfferModel offer) => new()
    {
        OfferId = offer.Id,
        CurrencyCount = offer.Product.Quantity,
        PurchaseMethod = offer.PurchaseMethod,
        Price = offer.Price,
        LimitedAdPurchase = offer.LimitedAdPurchase,
        AdPurchaseLeft = offer.AdPurchaseLeft,
    };
}
