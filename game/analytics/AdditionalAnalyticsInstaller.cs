/*
 * Hands authored assets to two plain installers, which bind into the same container. The assets
 * must be assigned before Install runs, because the currency installer reads its keys at once.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Binds the content that the reports need.</summary>
public sealed class AdditionalAnalyticsInstaller : SceneInstaller
{
    [Authored] private AnalyticsTutorialStepsNamesConfig _tutorialStepsNames = null!;
    [Authored] private CurrencyAnalyticsKeysConfig _currencyKeys = null!;
    [Authored] private CurrencyPlacementsConfig _placementsConfig = null!;

    public override void Install(Container container)
    {
        new TutorialAnalyticsInstaller(_tutorialStepsNames).Install(container);
        new CurrencyAnalyticsInstaller(_currencyKeys, _placementsConfig).Install(container);
    }
}
