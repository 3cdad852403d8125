/*
 * Describes a rewarded advertisement with the same parameters as an interstitial one, so only the
 * key separates them.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record RewardedAdShowedEventData(string placementId, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "ad.impression.vast";

    public Dictionary<string, object?> Parameters { get; } = new() { ["ID"] = placementId, ["MissionID"] = arenaId, ["Wave"] = waveNumber };
}
