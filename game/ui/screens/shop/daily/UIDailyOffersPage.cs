/*
 * Connects the daily offers to the cards and the timer of the page. A press leads through
 * PurchaseOffer, which checks the player's currency, to the confirmation dialog, and only its
 * callback reaches the service. When the service reports an update, the timer and the existing
 * cards are set again.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Sells a few things that change daily.</summary>
public sealed class UIDailyOffersPage : UIOffersPage<IDailyOfferModel, UIDailyOfferCard, DailyOfferCardData>
{
    [Authored] private SceneObject _cardTemplate = null!;
    [Authored] private ScrollView _scrollRect = null!;
    [Authored] private UIUpdateTimer _updateTimer = null!;
    [Authored] private UIPurchaseConfirmationDialog _purchaseConfirmationDialog = null!;

    private IUIService _uiService = null!;
    private DailyOffersService _dailyOffersService = null!;
    private CurrencyService _currencyService = null!;

    protected override IOffersSectionModel<IDailyOfferModel> Section => _dailyOffersService.GetOffers();

    [Inject]
    public void Constructor(IUIService uiService, DailyOffersService dailyOffersService, CurrencyService currencyService) =>
        (_uiService, _dailyOffersService, _currencyService) = (uiService, dailyOffersService, currencyService);

    public override void Init()
    {
        // Creates the cards before the event is subscribed, so an update always finds them in
        // place.
        base.Init();
        _dailyOffersService.Updated += OnDailyOffersUpdated;
        _updateTimer.SetTime(_dailyOffersService.GetOffers().UpdateTime);
    }

    public override void Dispose()
    {
        // Unsubscribed before the cards are destroyed, so that no update can reach a page without
        // cards.
        _dailyOffersService.Updated -= OnDailyOffersUpdated;
        base.Dispose();
    }

    protected override SceneObject GetTemplate(IDailyOfferModel offer) => _cardTemplate;

    protected override string GetOfferId(DailyOfferCardData data) => data.OfferId;

    protected override void OnCardCreated(UIDailyOfferCard card) => card.NotifierController.ScrollRect = _scrollRect;

    protected override DailyOfferCardData CreateCardData(IDailyOfferModel offer)
    {
        // The same card data also supplies the name term below.
        var product = RewardCardDataFactory.CreateOfferProduct(offer.Product);
        return new DailyOfferCardData
        {
            OfferId = offer.Id,
            ProductNameTerm = product.Entity.Name.Name,
            ProductData = product,
            Price = offer.Price,
            Discount = offer.Discount,
            PurchasesLeft = offer.IsPurchased ? 0 : 1,
        };
    }

    protected override void PurchaseOffer(string offerId)
    {
        var offer = Section.GetOffer(offerId);
        // Product and price are kept as they are now, since the offer object can take on other
        // values while the dialog is open.
        var (product, price) = (offer.Product, offer.Price);
        // The first callback runs when the player can pay, the second leads to where the missing
        // currency is sold.
        _currencyService.CheckPurchasingPower(
            price,
            () => _purchaseConfirmationDialog.Show([product], price, () => Purchase(offer, product, price)),
            () => _uiService.RedirectToShopForCurrency(_currencyService.Configs[price.CurrencyId]));
    }

    /// <summary>Buys what the player has confirmed. The offers may have changed at midnight meanwhile.</summary>
    private void Purchase(IDailyOfferModel offer, EntityQuantity<IRewardable> product, IPrice price)
    {
        // Compares the offer as it is now with what the dialog showed. If it has been bought, or
        // its product or price is another, the confirmation is dropped without a message.
        if (offer.IsPurchased || offer.Product.Entity.Id != product.Entity.Id || offer.Price != price)
            return;
        ShowPurchase(offer.Id, _dailyOffersService.Purchase(offer.Id));
    }

    private void OnDailyOffersUpdated()
    {
        _updateTimer.SetTime(_dailyOffersService.GetOffers().UpdateTime);
        UpdateCards();
    }
}
