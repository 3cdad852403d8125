namespace Vortane.Core.UI;

/// <summary>A price, in another colour while the player can't pay it.</summary>
public sealed class UIPriceWidget : CurrencyLabel
{
    [Authored] private string _prefix = "";
    [Authored] private string _delimiter = "/";

    /// <summary>Shows the player's balance before the price.</summary>
    [Authored] private bool _showBalance;

    [Authored] private Color _defaultColor = Color.White;
    [Authored] private Color _notEnoughColor = new(1, 0.1098039f, 0.1098039f);

    private long _price;

    public void SetPrice(IPrice price) => SetPrice(price.CurrencyId, price.Count);

    public void SetPrice(string currencyId, long price)
    {
        _price = price;
        Show(currencyId);
    }

    protected override string Describe(CurrencyModel currency)
    {
        var color = currency.Count < _price ? _notEnoughColor : _defaultColor;
        var price = _price.ToShortNotation();
        return _showBalance ? $"{_prefix}{currency.Count.ToShortNotation().Colorize(color)}{_delimiter}{price}" : $"{_prefix}{price.Colorize(color)}";
    }
}
