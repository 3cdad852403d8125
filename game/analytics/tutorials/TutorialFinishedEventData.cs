/*
 * Reports that a tutorial is finished, with its type as the one parameter.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record TutorialFinishedEventData(string tutorialType) : IAnalyticsEventData
{
    public string Key => "TutorialFinished";

    public Dictionary<string, object?> Parameters { get; } = new() { ["tutorialType"] = tutorialType };
}
