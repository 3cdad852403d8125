namespace Vortane.Core.UI.Screens.Shop;

/// <summary>The keys that the player has, and those that a press takes.</summary>
public sealed class UICaseKeyPriceWidget : CurrencyLabel
{
    private long _priceCount;
    private long _multiDrawPriceCount;

    public void SetPrice(IPrice price, long multiDrawPriceCount)
    {
        (_priceCount, _multiDrawPriceCount) = (price.Count, multiDrawPriceCount);
        Show(price.CurrencyId);
    }

    protected override string Describe(CurrencyModel keys) =>
        $"{keys.Count.ToShortNotation()}/{(keys.Count < _multiDrawPriceCount ? _priceCount : _multiDrawPriceCount).ToShortNotation()}";
}
