/*
 * Turns the two currency assets into the objects that CurrencyServiceAnalyticsObserver needs.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class CurrencyAnalyticsInstaller(CurrencyAnalyticsKeysConfig keysConfig, CurrencyPlacementsConfig placementsConfig) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<CurrencyAnalyticsKeys>().ToInstance(new CurrencyAnalyticsKeys(keysConfig.GetStepNamesDictionary()));
        // A registered placement lives in a field, so the code that registers it and the observer
        // must share one instance.
        container.Bind<CurrencyPlacements>().ToSelf().WithArgs(placementsConfig).Single();
    }
}
