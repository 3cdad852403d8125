/*
 * Names the collected reward by its identifier, next to the mission index and wave at that time.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record DailyRewardCollectedEventData(string rewardId, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "DailyRewardCollected";

    public Dictionary<string, object?> Parameters { get; } = new() { ["rewardId"] = rewardId, ["arenaId"] = arenaId, ["waveNumber"] = waveNumber };
}
