namespace Vortane.Core.UI;

/// <summary>Until there is a shop, it says what is missing.</summary>
public static class ShopRedirect
{
    public static void RedirectToShopForCurrency(this IUIService uiService, CurrencyConfig currency) =>
        World.Current.Container.Resolve<IToastService>().Show("Shop/NotEnoughCurrency", new TextValue("CURRENCY", currency.Name.Name, Translates: true));
}
