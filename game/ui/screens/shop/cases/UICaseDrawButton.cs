/*
 * Shows one of three prices for the offer given to SetOffer: free, keys or currency. UpdateState
 * works it out from the offers service, and runs again when the offer is set, when a balance that
 * matters changes and when the offer's free draw becomes active. Presses are only passed on
 * through Clicked; the owner makes the purchase.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Says what the next draw costs, and how many draws a press makes.</summary>
public sealed class UICaseDrawButton : SceneComponent
{
    [Authored] private Button _button = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private UIPriceWidget _priceWidget = null!;
    [Authored] private UICaseKeyPriceWidget _keysPriceWidget = null!;
    [Authored] private SceneObject _freeLabel = null!;
    [Authored] private LocalText _drawsCountParams = null!;

    private CurrencyService _currencyService = null!;
    private CaseOffersService _caseOffersService = null!;
    /// <summary>
    /// Null until SetOffer; UpdateState does nothing before that.
    /// </summary>
    private ICaseOfferModel? _offer;

    public event Action? Clicked;

    public CanvasGroup Group => _canvasGroup;

    [Inject]
    public void Constructor(CurrencyService currencyService, CaseOffersService caseOffersService) =>
        (_currencyService, _caseOffersService) = (currencyService, caseOffersService);

    public void SetOffer(ICaseOfferModel offer)
    {
        _offer = offer;
        UpdateState();
    }

    public void UpdateState()
    {
        if (_offer is null)
            return;
        var price = _caseOffersService.GetOfferPrice(_offer);
        // A free draw goes before keys, and keys before currency, so exactly one of the three
        // displays is active.
        var isFree = _offer.FreeDraw is { IsActive: true };
        var takesKeys = !isFree && _caseOffersService.IsOfferKeysPrice(_offer);
        _freeLabel.Active = isFree;
        _keysPriceWidget.SceneObject.Active = takesKeys;
        _priceWidget.SceneObject.Active = !isFree && !takesKeys;
        if (takesKeys)
            _keysPriceWidget.SetPrice(price, _offer.MultiDrawsKeysPriceCount);
        else if (!isFree)
            _priceWidget.SetPrice(price);
        // There may be keys for several draws, but a free draw is always a single one.
        _drawsCountParams.Set("COUNT", (isFree ? 1 : _caseOffersService.GetOfferMultiDrawsCount(_offer)).ToString(CultureInfo.InvariantCulture));
    }

    protected override void WhenStarted()
    {
        // Held until the button is destroyed, not just while it is visible, so it keeps up with
        // changes when hidden.
        _currencyService.Changed += OnCurrencyChanged;
        _caseOffersService.FreeDrawActivated += OnFreeDrawActivated;
        _button.Clicked.Add(() => Clicked?.Invoke());
        // Draws may have been paid for while the button was hidden.
        UpdateState();
    }

    protected override void WhenDestroyed()
    {
        _currencyService.Changed -= OnCurrencyChanged;
        _caseOffersService.FreeDrawActivated -= OnFreeDrawActivated;
    }

    private void OnCurrencyChanged(string currencyId, long balance)
    {
        // Both currencies count, because a change in keys can switch the button between the key
        // price and the ordinary one.
        if (currencyId == _offer?.Price.CurrencyId || currencyId == _offer?.KeysPrice.CurrencyId)
            UpdateState();
    }

    private void OnFreeDrawActivated(ICaseOfferModel offer)
    {
        if (offer.Id == _offer?.Id)
            UpdateState();
    }
}
