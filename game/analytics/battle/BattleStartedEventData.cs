/*
 * Describes a battle's beginning by mission index and wave, copied into the parameters at
 * construction.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record BattleStartedEventData(int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "BattleStarted";

    public Dictionary<string, object?> Parameters { get; } = new() { ["arenaId"] = arenaId, ["waveNumber"] = waveNumber };
}
