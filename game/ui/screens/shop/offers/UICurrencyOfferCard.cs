/*
 * Lays out a currency offer by its purchase method. An offer for an advertisement shows the
 * advertisement price and perhaps a counter, any other shows the price widget. Once a limited
 * offer is exhausted, the advertisement price and counter are both hidden.
 */
using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Sells an amount of a currency for another one or for an advertisement.</summary>
public abstract class UICurrencyOfferCard<TData> : UISimpleOfferCard<TData> where TData : CurrencyOfferCardData
{
    [Authored("currencyCount")] protected Text CurrencyCount = null!;
    [Authored] private AdLimitLayout _adLimitLayout = null!;
    [Authored] private SceneObject _adPrice = null!;
    [Authored] private UIPriceWidget _priceWidget = null!;

    /// <summary>Whether all advertisements of this period are used up.</summary>
    protected bool IsExhausted => Data is { PurchaseMethod: PurchaseMethod.Advertising, LimitedAdPurchase: true, AdPurchaseLeft: < 1 };

    protected override void UpdateLayout()
    {
        CurrencyCount.Content = Data.CurrencyCount.ToString(CultureInfo.InvariantCulture);
        var isForPoster = Data.PurchaseMethod == PurchaseMethod.Advertising;
        // With 2 of a limited number left, the counter shows 2. With 0 left, or without a limit,
        // it stays hidden.
        _adLimitLayout.Object.Active = isForPoster && Data is { LimitedAdPurchase: true, AdPurchaseLeft: > 0 };
        _adLimitLayout.Text.Content = Data.AdPurchaseLeft.ToString(CultureInfo.InvariantCulture);
        _adPrice.Active = isForPoster && !IsExhausted;
        _priceWidget.SceneObject.Active = !isForPoster;
        // An offer for an advertisement can lack a price; its widget is hidden, so nothing has to
        // be set.
        if (Data.Price is { } price)
            _priceWidget.SetPrice(price);
    }

    public sealed class AdLimitLayout
    {
        [Authored] public SceneObject Object = null!;
        [Authored] public Text Text = null!;
    }
}
