/*
 * Creates one card for each case offer and keeps it up to date when a free draw becomes active or
 * a draw is made. A press on a card is paid for here, and the reward goes to the opening window,
 * which buys any further draws itself and reports them through Drawn. Init and Dispose belong
 * together: one creates the cards and subscribes, the other undoes both.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Sells draws from cases. The first draw is paid here, the others in the window in which the case opens.</summary>
public sealed class UICasesPage : UIShopPage
{
    /// <summary>One for each type of case.</summary>
    [Authored] private List<UICaseOfferCard> _cardTemplates = [];

    [Authored] private UiRect _cardsContainer = null!;
    [Authored] private UICaseOpenModal _caseOpenModal = null!;
    [Authored] private UICaseInfo _caseInfo = null!;

    /// <summary>
    /// Keyed by offer id; GetCard and UpdateCard throw for an id that Init has not added.
    /// </summary>
    private readonly Dictionary<string, UICaseOfferCard> _cards = [];
    private IUIService _uiService = null!;
    private CaseOffersService _caseOffersService = null!;
    private ITemplateFactory _templateFactory = null!;
    private CurrencyService _currencyService = null!;

    public UICaseOpenModal CaseOpenModal => _caseOpenModal;

    [Inject]
    public void Constructor(IUIService uiService, CaseOffersService caseOffersService, ITemplateFactory templateFactory, CurrencyService currencyService)
    {
        _uiService = uiService;
        _caseOffersService = caseOffersService;
        _templateFactory = templateFactory;
        _currencyService = currencyService;
    }

    public UICaseOfferCard GetCard(string id) => _cards[id];

    public override void Init()
    {
        foreach (var offer in _caseOffersService.GetOffers().Offers)
        {
            var card = _templateFactory.Instantiate(_cardTemplates.First(template => template.Type == offer.Type), _cardsContainer);
            // Added before UpdateCard, which looks the card up here. The events are connected only
            // after the loop, when each offer has its card.
            _cards.Add(offer.Id, card);
            UpdateCard(offer);
            card.DrawClicked += OnCardDrawClicked;
            card.InfoClicked += OnCardInfoClicked;
        }

        _caseOffersService.FreeDrawActivated += UpdateCard;
        _caseOpenModal.Drawn += UpdateCard;
    }

    public override void Dispose()
    {
        _caseOffersService.FreeDrawActivated -= UpdateCard;
        _caseOpenModal.Drawn -= UpdateCard;
        foreach (var card in _cards.Values)
        {
            // The scene may already have destroyed the card.
            if (card.Exists())
                card.SceneObject.Destroy();
        }

        _cards.Clear();
    }

    private void UpdateCard(ICaseOfferModel offer) => _cards[offer.Id].Data = new CaseOfferCardData { OfferId = offer.Id, Offer = offer };

    private void OnCardDrawClicked(UICaseOfferCard card)
    {
        // Fetched by id at the press, so that the decision rests on the offer as the service has
        // it now.
        var offer = _caseOffersService.GetOffers().GetOffer(card.Data.OfferId);
        if (offer.FreeDraw is { IsActive: true })
        {
            // A free draw is a single one and needs no check of the balance. The purchase is an
            // argument, so it is made before the window opens.
            _caseOpenModal.Show(offer.Id, PurchaseOffer(offer.Id), 1);
            return;
        }

        _currencyService.CheckPurchasingPower(
            _caseOffersService.GetOfferPrice(offer),
            () =>
            {
                // Counted before the purchase, which already takes a key.
                var count = _caseOffersService.GetOfferMultiDrawsCount(offer);
                _caseOpenModal.Show(offer.Id, PurchaseOffer(offer.Id), count);
            },
            () => _uiService.RedirectToShopForCurrency(_currencyService.Configs[offer.Price.CurrencyId]));
    }

    private EntityQuantity<IRewardable> PurchaseOffer(string offerId)
    {
        var reward = _caseOffersService.Purchase(offerId);
        // Read again after the purchase, so that the card shows the new free draw and guarantee.
        UpdateCard(_caseOffersService.GetOffers().GetOffer(offerId));
        return reward;
    }

    private void OnCardInfoClicked(UICaseOfferCard card)
    {
        // The card is set first, so that the window has its contents when it shows.
        _caseInfo.SetCard(card);
        _caseInfo.Show();
    }
}
