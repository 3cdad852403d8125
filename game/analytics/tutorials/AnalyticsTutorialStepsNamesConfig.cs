namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Which lessons are counted as steps of newcomers, and under which names.</summary>
public sealed class AnalyticsTutorialStepsNamesConfig : Asset
{
    [Authored] private AnalyticsStepName[] _stepNames = [];

    public Dictionary<string, string> GetStepNamesDictionary() => _stepNames.ToDictionary(entry => entry.stepName, entry => entry.analyticsStepName);

    public sealed class AnalyticsStepName
    {
        /// <summary>The identifier of the lesson's stage.</summary>
        [Authored] public string stepName = null!;

        [Authored] public string analyticsStepName = null!;
    }
}
