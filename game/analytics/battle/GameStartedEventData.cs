/*
 * Has the same parameters as BattleStartedEventData, but AnalyticsInitializer sends it once,
 * before any observer exists.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record GameStartedEventData(int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "GameStarted";

    public Dictionary<string, object?> Parameters { get; } = new() { ["arenaId"] = arenaId, ["waveNumber"] = waveNumber };
}
