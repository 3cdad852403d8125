/*
 * Binds one name lookup built from the config at install time; two entries with the same stepName
 * make ToDictionary throw here.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class TutorialAnalyticsInstaller(AnalyticsTutorialStepsNamesConfig config) : IInstaller
{
    public void Install(Container container) => container.Bind<AnalyticsTutorialStepsNames>().ToInstance(new AnalyticsTutorialStepsNames(config.GetStepNamesDictionary()));
}
