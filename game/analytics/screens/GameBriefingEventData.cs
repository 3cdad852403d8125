/*
 * Describes one action on the briefing window, with the action's name supplied by the observer.
 */
namespace Vortane.Core.Scripts.Systems.Client.Analytics.Data;

public sealed class GameBriefingEventData(int arenaId, int waveNumber, string action) : IAnalyticsEventData
{
    public string Key => "game.briefing";

    public Dictionary<string, object?> Parameters { get; } = new() { ["MissionID"] = arenaId, ["Wave"] = waveNumber, ["Action"] = action };
}
