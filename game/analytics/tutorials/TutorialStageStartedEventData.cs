/*
 * Reports a started tutorial stage by its id; the key calls it a step.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record TutorialStageStartedEventData(string stageId) : IAnalyticsEventData
{
    public string Key => "TutorialStepStarted";

    public Dictionary<string, object?> Parameters { get; } = new() { ["stageId"] = stageId };
}
