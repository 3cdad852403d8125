/*
 * Offers two ways to get energy and raises an event for each outcome that its owner may follow.
 * Construct fills in the amounts and the price, and the buttons are connected only while the
 * component is enabled. Buy runs to its end within the press. Watch starts a task that waits for
 * the advertisement, and may therefore finish after the window was closed or the component
 * destroyed.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>Sells energy for an advertisement, or more of it for a price. It is beside the window that it belongs to.</summary>
public sealed class UIEnergyOfferModal : SceneComponent
{
    [Authored] private UIModalWindow _modalWindow = null!;
    [Authored] private UIButton _closeButton = null!;
    [Authored] private UIButton _adsButton = null!;
    [Authored] private UICounterLabel _adEnergyCount = null!;
    [Authored] private UICounterLabel _hardEnergyCount = null!;
    [Authored] private UICurrencySpendButton _hardPurchaseButton = null!;
    [Authored] private EnergyOfferConfig _offerConfig = null!;

    private readonly SceneEvent _adWatchEvent = new();
    private readonly SceneEvent _purchaseEvent = new();
    private readonly SceneEvent _notEnoughCurrencyEvent = new();

    private EnergyModel _energyModel = null!;
    private IAdsService _adsService = null!;
    private IRewardedVideoErrorService _rewardedVideoErrorService = null!;
    private CurrencyService _currencyService = null!;
    private IUIService _uiService = null!;
    private CurrencyPlacements _currencyPlacements = null!;
    /// <summary>
    /// True from the press until the advertisement's task ends, whatever its result.
    /// </summary>
    private bool _isWatching;

    public UIModalWindow ModalWindow => _modalWindow;
    public UIButton CloseButton => _closeButton;

    /// <summary>Raised when the player got energy for an advertisement.</summary>
    public SceneEvent AdWatchEvent => _adWatchEvent;

    public SceneEvent PurchaseEvent => _purchaseEvent;

    /// <summary>Raised when the player is led to where the price's currency is sold.</summary>
    public SceneEvent NotEnoughCurrencyEvent => _notEnoughCurrencyEvent;

    [Inject]
    public void Construct(
        EnergyModel energyModel,
        IAdsService adsService,
        IRewardedVideoErrorService rewardedVideoErrorService,
        CurrencyService currencyService,
        IUIService uiService,
        CurrencyPlacements currencyPlacements)
    {
        _energyModel = energyModel;
        _adsService = adsService;
        _rewardedVideoErrorService = rewardedVideoErrorService;
        _currencyService = currencyService;
        _uiService = uiService;
        _currencyPlacements = currencyPlacements;
        // The labels read the same config that Buy and WatchAsync pay out from, so what is shown
        // is what is given and charged.
        _adEnergyCount.SetCount(_offerConfig.EnergyRestoreForAd);
        _hardEnergyCount.SetCount(_offerConfig.EnergyRestoreForPurchase);
        _hardPurchaseButton.Sprite = _offerConfig.CurrencyPrice.Currency.GetSmallIcon();
        _hardPurchaseButton.CurrencyCounter.SetCount(_offerConfig.CurrencyPrice.Count);
    }

    protected override void WhenEnabled()
    {
        _hardPurchaseButton.Button.Clicked.Add(Buy);
        _adsButton.Clicked.Add(Watch);
    }

    /// <summary>
    /// Mirrors WhenEnabled. If the handlers were left in place, they would be added again on the
    /// next enabling and one press would buy twice. An advertisement that is already running is not
    /// stopped by this.
    /// </summary>
    protected override void WhenDisabled()
    {
        _hardPurchaseButton.Button.Clicked.Remove(Buy);
        _adsButton.Clicked.Remove(Watch);
    }

    private void Buy()
    {
        // Nothing is given or charged when the player has too little. The event comes before the
        // redirect, so listeners hear of it before the shop is asked for.
        if (!_currencyService.HasEnough(_offerConfig.CurrencyPrice))
        {
            _notEnoughCurrencyEvent.Invoke();
            _uiService.RedirectToShopForCurrency(_offerConfig.CurrencyPrice.Currency);
            return;
        }

        _currencyService.Add(_energyModel.Config.CurrencyId, _offerConfig.EnergyRestoreForPurchase);
        _currencyPlacements.RegisterPlacement(CurrencyPlacements.ENERGY_PURCHASE);
        _currencyService.Deduct(_offerConfig.CurrencyPrice);
        // The window is told to hide before the event is raised, so listeners are called after the
        // offer has been dismissed.
        _modalWindow.Hide();
        _purchaseEvent.Invoke();
    }

    private void Watch()
    {
        // A second press during an advertisement is ignored, so one viewing cannot start another
        // beside it.
        if (!_isWatching)
            WatchAsync().Forget();
    }

    /// <summary>
    /// Waits for the advertisement, then pays, and only then touches the window. If the service
    /// throws, the exception leaves the method before any energy is added.
    /// </summary>
    private async Task WatchAsync()
    {
        _isWatching = true;
        AdShowResult result;
        try
        {
            result = await _adsService.ShowRewardedVideoAsync(_offerConfig.Placement);
        }
        finally
        {
            // In a finally block, because after an exception the flag would otherwise stay set and
            // the button would ignore every later press.
            _isWatching = false;
        }

        // A player who has watched it gets the energy, even if the window was closed meanwhile.
        if (result.Success)
            _currencyService.Add(_energyModel.Config.CurrencyId, _offerConfig.EnergyRestoreForAd);
        // The component may have been destroyed during the wait. The energy is in the player's
        // account by now, and what follows concerns only the window, the listeners and the error
        // message.
        if (!this.Exists())
            return;
        if (result.Success)
        {
            _modalWindow.Hide();
            _adWatchEvent.Invoke();
        }
        else
        {
            _rewardedVideoErrorService.ShowUnavailable(null);
        }
    }
}
