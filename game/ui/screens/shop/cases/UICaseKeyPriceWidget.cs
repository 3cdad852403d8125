namespace Vortane.Core.UI.Screens.Shop;

/// <summary>The keys that the player has, and those that a press takes.</summary>
public sealed class UICaseKeyPriceWidget : SceneComponent
{
    [Authored] private Image _currencyIcon = null!;
    [Authored] private Text _priceText = null!;

    private CurrencyService _currencyService = null!;
    private string? _currencyId;
    private long _priceCount;
    private long _multiDrawPriceCount;

    [Inject]
    public void Constructor(CurrencyService currencyService) => _currencyService = currencyService;

    public void SetPrice(IPrice price, long multiDrawPriceCount)
    {
        (_currencyId, _priceCount, _multiDrawPriceCount) = (price.CurrencyId, price.Count, multiDrawPriceCount);
        UpdatePrice();
    }

    protected override void WhenStarted() => _currencyService.Changed += OnCurrencyChanged;

    protected override void WhenDestroyed() => _currencyService.Changed -= OnCurrencyChanged;

    private void OnCurrencyChanged(string currencyId, long balance)
    {
        if (currencyId == _currencyId)
            UpdatePrice();
    }

    private void UpdatePrice()
    {
        var keys = _currencyService.Get(_currencyId!);
        _currencyIcon.Sprite = keys.Config.GetSmallIcon();
        _priceText.Content = $"{keys.Count.ToShortNotation()}/{(keys.Count < _multiDrawPriceCount ? _priceCount : _multiDrawPriceCount).ToShortNotation()}";
    }
}
