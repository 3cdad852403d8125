/*
 * Reports a completed tutorial stage by its id, under a key that says step.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record TutorialStageCompletedEventData(string stageId) : IAnalyticsEventData
{
    public string Key => "TutorialStepCompleted";

    public Dictionary<string, object?> Parameters { get; } = new() { ["stageId"] = stageId };
}
