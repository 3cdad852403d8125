namespace Vortane.Core.UI.Battle.RevivePanel.GoldOffer;

/// <summary>Sells gems to who lacks them for getting up.</summary>
public sealed class UIReviveGoldOfferMediator : SceneComponent
{
    [Authored] private List<ReviveGoldOfferCardSettings> _cardsSettings = [];
    [Authored] private Button _closeButton = null!;

    /// <summary>Takes every press while a purchase runs.</summary>
    [Authored] private SceneObject _uiBlocker = null!;

    [Authored] private UIDialogWindow _dialogWindow = null!;
    [Authored] private UIRewardsDisplayModal _productsDisplayModal = null!;

    private GoldOffersService _offerService = null!;
    private RewardCardDataFactory _rewardCardDataFactory = null!;
    private CurrencyService _currencyService = null!;
    private IToastService _toastService = null!;
    private Action? _closeCallback;

    [Inject]
    public void Constructor(GoldOffersService offerService, RewardCardDataFactory rewardCardDataFactory, CurrencyService currencyService, IToastService toastService) =>
        (_offerService, _rewardCardDataFactory, _currencyService, _toastService) = (offerService, rewardCardDataFactory, currencyService, toastService);

    /// <param name="closeCallback">Called once, when the player has seen enough.</param>
    public void Show(Action closeCallback)
    {
        SceneObject.Active = true;
        _closeCallback = closeCallback;
        FillCards();
    }

    public void Close()
    {
        var callback = _closeCallback;
        _closeCallback = null;
        SceneObject.Active = false;
        callback?.Invoke();
    }

    protected override void WhenCreated()
    {
        foreach (var settings in _cardsSettings)
        {
            settings.Card.Clicked += card => Purchase(card.Data.OfferId);
            settings.CardDescription.Term = settings.Term;
        }

        _closeButton.Clicked.Add(Close);
    }

    /// <summary>A purchase changes what the others cost and give.</summary>
    private void FillCards()
    {
        foreach (var settings in _cardsSettings)
            settings.Card.Data = GoldOfferCardData.From(_offerService.GetOffers().GetOffer(settings.OfferConfig.Id));
    }

    private void Purchase(string offerId)
    {
        if (_offerService.GetOffers().GetOffer(offerId) is { PurchaseMethod: PurchaseMethod.Currency, Price: { } price } && !_currencyService.HasEnough(price))
            _toastService.ShowNotEnoughCurrency(_currencyService.Configs[price.CurrencyId].Name.Name);
        else
            PurchaseAsync(offerId).Forget();
    }

    private async Task PurchaseAsync(string offerId)
    {
        var result = await _uiBlocker.BlockDuring(() => _offerService.PurchaseAsync(offerId));
        if (!this.Exists())
            return;
        if (!result.Success)
        {
            _dialogWindow.AdError(() => Purchase(offerId)).Show();
            return;
        }

        FillCards();
        _productsDisplayModal.Show([.. result.Rewards.Select(_rewardCardDataFactory.Create)]);
    }
}
