/*
 * Adds shortcuts for recurring toasts; the currency name is itself a term that gets translated.
 */
namespace Vortane.Core.UI.Toasters;

public static class ToastServiceExtensions
{
    public static void ShowNotEnoughCurrency(this IToastService toastService, string currencyNameTerm) =>
        toastService.Show("Shop/NotEnoughCurrency", new TextValue("CURRENCY", currencyNameTerm, Translates: true));
}
