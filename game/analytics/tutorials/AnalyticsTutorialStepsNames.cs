namespace Vortane.Core.Systems.Client.Analytics;

public sealed class AnalyticsTutorialStepsNames(IReadOnlyDictionary<string, string> stepNames)
{
    private readonly IReadOnlyDictionary<string, string> _stepNames = stepNames;

    /// <summary>None for a stage that isn't counted.</summary>
    public string? this[string stepName] => _stepNames.GetValueOrDefault(stepName);
}
