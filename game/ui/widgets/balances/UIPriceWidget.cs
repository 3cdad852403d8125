namespace Vortane.Core.UI;

/// <summary>A price, in another colour while the player can't pay it.</summary>
public sealed class UIPriceWidget : SceneComponent
{
    [Authored] private Image _currencyIcon = null!;
    [Authored] private Text _priceText = null!;
    [Authored] private string _prefix = "";
    [Authored] private string _delimiter = "/";

    /// <summary>Shows what he has before what it costs.</summary>
    [Authored] private bool _showBalance;

    [Authored] private Color _defaultColor = Color.White;
    [Authored] private Color _notEnoughColor = new(1, 0.1098039f, 0.1098039f);

    private CurrencyService _currencyService = null!;
    private string? _currencyId;
    private long _price;

    [Inject]
    public void Constructor(CurrencyService currencyService) => _currencyService = currencyService;

    public void SetPrice(IPrice price) => SetPrice(price.CurrencyId, price.Count);

    public void SetPrice(string currencyId, long price)
    {
        (_currencyId, _price) = (currencyId, price);
        Show();
    }

    protected override void WhenStarted() => _currencyService.Changed += ShowChange;

    protected override void WhenDestroyed() => _currencyService.Changed -= ShowChange;

    private void ShowChange(string id, long balance)
    {
        if (id == _currencyId)
            Show();
    }

    private void Show()
    {
        var currency = _currencyService.Get(_currencyId!);
        _currencyIcon.Sprite = currency.Config.GetSmallIcon();
        var color = currency.Count < _price ? _notEnoughColor : _defaultColor;
        var price = _price.ToShortNotation();
        _priceText.Content = _showBalance ? $"{_prefix}{Colored(currency.Count.ToShortNotation())}{_delimiter}{price}" : $"{_prefix}{Colored(price)}";

        string Colored(string text) => $"<color=#{color.ToHtml()}>{text}</color>";
    }
}
