/*
 * Carries one funnel step, its action and the playtime, which is turned into text when the event
 * is constructed.
 */
namespace Vortane.Core.Scripts.Systems.Client.Analytics.Data;

/// <summary>How far players get into the game.</summary>
public sealed class GameFunnelEventData(string stepName, string action, float playtime) : IAnalyticsEventData
{
    public string Key => "game.funnel";

    public Dictionary<string, object?> Parameters { get; } = new() { ["step"] = stepName, ["action"] = action, ["playtime"] = playtime.ToPlaytimeString() };
}
