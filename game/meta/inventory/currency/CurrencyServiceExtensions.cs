namespace Vortane.Meta.Features.Inventory.Currency;

public static class CurrencyServiceExtensions
{
    /// <summary>Calls one of two actions, depending on whether the player can pay.</summary>
    public static bool CheckPurchasingPower(this CurrencyService currencyService, IPrice price, Action? onSuccess = null, Action? onFail = null) =>
        CheckPurchasingPower(currencyService, price.CurrencyId, price.Count, onSuccess, onFail);

    /// <inheritdoc cref="CheckPurchasingPower(CurrencyService, IPrice, Action, Action)"/>
    public static bool CheckPurchasingPower(this CurrencyService currencyService, string currencyId, long price, Action? onSuccess = null, Action? onFail = null)
    {
        var canPay = currencyService.HasEnough(currencyId, price);
        (canPay ? onSuccess : onFail)?.Invoke();
        return canPay;
    }
}
