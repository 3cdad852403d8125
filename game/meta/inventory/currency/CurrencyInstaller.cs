/*
 * Binds the classes that load, hold, change and write balances, and passes the label to the
 * initializer, which needs it as a constructor argument to find the currency configs.
 */
namespace Vortane.Meta.Features.Inventory.Currency;

/// <param name="currencyLabel">Names all currencies.</param>
public sealed class CurrencyInstaller(string currencyLabel) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<CurrencyService>().ToSelf().Single();
        container.Bind<CurrencyStorage>().ToSelf().Single();
        container.Bind<CurrencyRepository>().ToSelf().Single();
        container.Bind<CurrencyStorageSyncService>().ToBoth().Single();
        container.Bind<CurrencyInitializer>().ToSelf().WithArgs(currencyLabel).Single();
    }
}
