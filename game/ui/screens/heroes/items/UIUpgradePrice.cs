/*
 * Shows a price with its currency's icon and colours one number by whether the player can pay: the
 * balance in SetBalanceWithPrice, the price in SetPriceOnly.
 */
namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

/// <summary>A price, with or without what the player has of it.</summary>
public sealed class UIUpgradePrice : SceneComponent
{
    [Authored] private Image _currencyIcon = null!;
    [Authored] private Text _balanceText = null!;
    [Authored] private Text _priceText = null!;
    [Authored] private Color _defaultBalanceColor = Color.White;
    [Authored] private Color _notEnoughBalanceColor = new(1, 0.1098039f, 0.1098039f);

    public void SetBalanceWithPrice(CurrencyModel model, Price price)
    {
        SetPrice(model, price);
        _balanceText.Content = model.Count.ToShortNotation();
        _balanceText.Color = GetBalanceColor(model.Count, price.Count);
    }

    public void SetPriceOnly(CurrencyModel model, Price price)
    {
        SetPrice(model, price);
        // No balance is written here, so the price itself has to show that it is too high.
        _priceText.Color = GetBalanceColor(model.Count, price.Count);
    }

    /// <summary>
    /// A balance equal to the price is enough: 100 for 100 gets the default colour, 99 for 100 the
    /// other.
    /// </summary>
    public Color GetBalanceColor(long balance, long price) => balance < price ? _notEnoughBalanceColor : _defaultBalanceColor;

    private void SetPrice(CurrencyModel model, Price price)
    {
        _currencyIcon.Sprite = model.Config.GetSmallIcon();
        _priceText.Content = price.Count.ToShortNotation();
    }
}
