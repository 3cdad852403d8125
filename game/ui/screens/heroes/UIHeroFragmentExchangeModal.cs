/*
 * Shows an offer with the exchange rate, the player's fragments and the matching class token, each
 * with the amount owned. Show opens the modal for a currency, and each later enabling reads that
 * currency again from the service. The exchange itself is left to the subscribers of
 * ExchangeClicked.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu;

/// <summary>Exchanges fragments of a hero for tokens of the hero's class.</summary>
public sealed class UIHeroFragmentExchangeModal : UIModalWindow
{
    [Authored] private LocalText _exchangeRateParams = null!;
    [Authored] private UIGenericCard _currencyFromCard = null!;
    [Authored] private LocalText _currencyFromName = null!;
    [Authored] private LocalText _currencyFromCountParams = null!;
    [Authored] private UIGenericCard _currencyToCard = null!;
    [Authored] private LocalText _currencyToName = null!;
    [Authored] private LocalText _currencyToCountParams = null!;
    [Authored] private Button _exchangeButton = null!;
    [Authored] private Color _defaultColor = Color.White;
    [Authored] private Color _notEnoughColor = new(1, 0.1098039f, 0.1098039f);

    private CurrencyService _currencyService = null!;
    /// <summary>
    /// Null until the first Show. Kept while the modal is closed, so that WhenEnabled can refresh
    /// the offer.
    /// </summary>
    private CurrencyModel? _currency;

    /// <summary>With the currency of the fragments. The screen checks whether there are enough.</summary>
    public event Action<CurrencyModel>? ExchangeClicked;

    [Inject]
    public void Constructor(CurrencyService currencyService) => _currencyService = currencyService;

    public void Show(CurrencyModel currency)
    {
        // If opening triggers WhenEnabled, that may first draw the previous currency; the call
        // below then replaces it.
        Show();
        ShowOffer(currency);
    }

    protected override void WhenEnabled()
    {
        // Paired with the removal in WhenDisabled, so that a press raises the event once however
        // often the modal has been reopened.
        _exchangeButton.Clicked.Add(RaiseExchangeClicked);
        // The player may come back from the shop with more.
        if (_currency is not null)
            ShowOffer(_currencyService.Get(_currency.Id));
    }

    protected override void WhenDisabled() => _exchangeButton.Clicked.Remove(RaiseExchangeClicked);

    /// <summary>
    /// Counts on Show having stored a currency before the button can be pressed.
    /// </summary>
    private void RaiseExchangeClicked() => ExchangeClicked?.Invoke(_currency!);

    private void ShowOffer(CurrencyModel currency)
    {
        _currency = currency;
        if (currency.Config is not HeroFragmentTokenConfig fragment)
            return;
        // At ten fragments for a token, nine are shown in the warning colour and ten in the
        // default one. Only the colour changes; the button still raises its event.
        var color = currency.Count < fragment.QuantityInOneClassToken ? _notEnoughColor : _defaultColor;
        _exchangeRateParams.Set("COUNT", $"{fragment.QuantityInOneClassToken}");
        _currencyFromCountParams.Set("COUNT", $"{currency.Count}".Colorize(color));
        _currencyFromCard.SetData(new GenericCardData { Entity = fragment });
        _currencyFromName.Term = fragment.Name;
        ShowTarget(fragment.Hero.Class);
    }

    private void ShowTarget(HeroClass heroClass)
    {
        var target = _currencyService.Configs.Values.OfType<HeroClassTokenConfig>().FirstOrDefault(token => token.Class == heroClass);
        // The three parts switch together, so that without a target no token from an earlier offer
        // remains visible.
        _currencyToCard.SceneObject.Active = _currencyToName.SceneObject.Active = _currencyToCountParams.SceneObject.Active = target is not null;
        if (target is null)
        {
            World.Log.Error($"No class token is configured for {heroClass}: fragments of such heroes can't be exchanged.");
            return;
        }

        // This is how many class tokens the player owns now, not how many the exchange would
        // bring.
        _currencyToCountParams.Set("COUNT", $"{_currencyService.Get(target.Id).Count}");
        _currencyToCard.SetData(new GenericCardData { Entity = target });
        _currencyToName.Term = target.Name;
    }
}
