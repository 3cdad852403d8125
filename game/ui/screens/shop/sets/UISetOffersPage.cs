/*
 * Base for pages that list set offers with a countdown to their next update. A subclass supplies
 * the offers through GetOffers and the purchase call, and calls OnOffersUpdated when its offers
 * change. The service has to be injected before Init, which already reads the offers.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Sells sets for advertisements.</summary>
public abstract class UISetOffersPage : UIOffersPage<ISetOfferModel, UISetOfferCard, SetOfferCardData>
{
    [Authored] private SceneObject _cardTemplate = null!;
    [Authored] private UIUpdateTimer _updateTimer = null!;
    [Authored] private UIPosterPurchase _posterPurchase = null!;

    protected SetOffersService OffersService { get; private set; } = null!;

    /// <summary>
    /// Asks GetOffers on each read, so no section from before an update is kept here.
    /// </summary>
    protected override IOffersSectionModel<ISetOfferModel> Section => GetOffers();

    [Inject]
    public void Constructor(SetOffersService offersService) => OffersService = offersService;

    public override void Init()
    {
        base.Init();
        _updateTimer.SetTime(GetOffers().UpdateTime);
    }

    protected abstract ISetOffersSubsectionModel GetOffers();

    protected abstract Task<PurchaseResult> PurchaseOfferAsync(string offerId);

    /// <summary>
    /// The poster flow receives the purchase as a delegate and starts it itself; the rewards go to
    /// ShowPurchase.
    /// </summary>
    protected override void PurchaseOffer(string offerId) => _posterPurchase.Begin(() => PurchaseOfferAsync(offerId), rewards => ShowPurchase(offerId, rewards));

    protected void OnOffersUpdated()
    {
        // New offers bring a new end time, so the timer is set again along with the cards.
        _updateTimer.SetTime(GetOffers().UpdateTime);
        UpdateCards();
    }

    protected override SceneObject GetTemplate(ISetOfferModel offer) => _cardTemplate;

    protected override string GetOfferId(SetOfferCardData data) => data.OfferId;

    protected override SetOfferCardData CreateCardData(ISetOfferModel offer) => new()
    {
        OfferId = offer.Id,
        ProductsData = [.. offer.Products.Select(RewardCardDataFactory.CreateOfferProduct)],
        Benefit = offer.Benefit,
        PurchasesLeft = offer.PurchaseLeft,
        PurchaseMethod = offer.PurchaseMethod,
    };
}
