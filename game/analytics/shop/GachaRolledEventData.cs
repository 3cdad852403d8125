/*
 * Describes one reward received from a gacha, by the identifiers of both the gacha and the reward.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record GachaRolledEventData(string gachaId, string receivedItemId, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "GachaRolled";

    public Dictionary<string, object?> Parameters { get; } = new() { ["gachaId"] = gachaId, ["receivedItemId"] = receivedItemId, ["arenaId"] = arenaId, ["waveNumber"] = waveNumber };
}
