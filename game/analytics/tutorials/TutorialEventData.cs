/*
 * Carries the start or finish of one tutorial step or wave to analytics.
 */
namespace Vortane.Core.Scripts.Systems.Client.Analytics.Data;

/// <summary>How far newcomers come in their lessons.</summary>
public sealed class TutorialEventData(string stepName, TutorialEventData.EventType eventType, float playtime) : IAnalyticsEventData
{
    public string Key => "game.tutorial";

    /// <summary>
    /// The type is sent as the member's name in lower case, so Start becomes "start" and renaming a
    /// member changes the reported data.
    /// </summary>
    public Dictionary<string, object?> Parameters { get; } = new() { ["step"] = stepName, ["type"] = eventType.ToString().ToLowerInvariant(), ["playtime"] = playtime.ToPlaytimeString() };

    public enum EventType
    {
        Start = 0,
        Finish = 1,
    }
}
