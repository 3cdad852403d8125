/*
 * Fills a fixed set of cards with current offers and runs the purchase of the one that is clicked.
 * Show opens the panel and keeps a callback for Close. A click leads to Purchase, which either
 * reports a lack of currency or starts the purchase; its rewards then reach ShowPurchase. A
 * purchase doesn't close the panel.
 */
namespace Vortane.Core.UI.Battle.RevivePanel.GoldOffer;

/// <summary>Sells gems to players who lack them for a revive.</summary>
public sealed class UIReviveGoldOfferMediator : SceneComponent
{
    [Authored] private List<ReviveGoldOfferCardSettings> _cardsSettings = [];
    [Authored] private Button _closeButton = null!;
    [Authored] private UIPosterPurchase _posterPurchase = null!;
    [Authored] private UIRewardsDisplayModal _productsDisplayModal = null!;

    private GoldOffersService _offerService = null!;
    private RewardCardDataFactory _rewardCardDataFactory = null!;
    private CurrencyService _currencyService = null!;
    private IToastService _toastService = null!;
    private Action? _closeCallback;

    [Inject]
    public void Constructor(GoldOffersService offerService, RewardCardDataFactory rewardCardDataFactory, CurrencyService currencyService, IToastService toastService)
    {
        _offerService = offerService;
        _rewardCardDataFactory = rewardCardDataFactory;
        _currencyService = currencyService;
        _toastService = toastService;
    }

    /// <param name="closeCallback">Called once, when the player closes the offer.</param>
    public void Show(Action closeCallback)
    {
        SceneObject.Active = true;
        _closeCallback = closeCallback;
        FillCards();
    }

    public void Close()
    {
        // The field is cleared before the call, so a second Close doesn't report again, and a
        // callback that calls Show keeps its new callback.
        var callback = _closeCallback;
        _closeCallback = null;
        SceneObject.Active = false;
        callback?.Invoke();
    }

    protected override void WhenCreated()
    {
        foreach (var settings in _cardsSettings)
        {
            // The offer is read at the click, because FillCards replaces the card's data.
            settings.Card.Clicked += card => Purchase(card.Data.OfferId);
            settings.CardDescription.Term = settings.Term;
        }

        _closeButton.Clicked.Add(Close);
    }

    /// <summary>Also called after a purchase, which changes the prices and contents of the other offers.</summary>
    private void FillCards()
    {
        foreach (var settings in _cardsSettings)
            settings.Card.Data = GoldOfferCardData.From(_offerService.GetOffers().GetOffer(settings.OfferConfig.Id));
    }

    private void Purchase(string offerId)
    {
        // Only offers paid with in-game currency are checked here. At a price of 100 and a balance
        // of 60, a toast names the currency and no purchase begins. Offers with another purchase
        // method go straight to the purchase.
        if (_offerService.GetOffers().GetOffer(offerId) is { PurchaseMethod: PurchaseMethod.Currency, Price: { } price } && !_currencyService.HasEnough(price))
            _toastService.ShowNotEnoughCurrency(_currencyService.Configs[price.CurrencyId].Name.Name);
        else
            _posterPurchase.Begin(() => _offerService.PurchaseAsync(offerId), ShowPurchase);
    }

    private void ShowPurchase(IReadOnlyList<EntityQuantity<IRewardable>> rewards)
    {
        // Refreshes the cards first, so they are current behind the window with the rewards.
        FillCards();
        _productsDisplayModal.Show([.. rewards.Select(_rewardCardDataFactory.Create)]);
    }
}
