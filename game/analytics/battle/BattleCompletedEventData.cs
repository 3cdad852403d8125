/*
 * Describes a battle's end; the result travels as text, and the caller turns it into a string.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record BattleCompletedEventData(string result, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "BattleCompleted";

    public Dictionary<string, object?> Parameters { get; } = new() { ["result"] = result, ["arenaId"] = arenaId, ["waveNumber"] = waveNumber };
}
