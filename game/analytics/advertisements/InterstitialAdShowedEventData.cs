/*
 * Carries an interstitial's placement and the mission progress; the parameters are filled once,
 * when the event is constructed.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record InterstitialAdShowedEventData(string placementId, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "ad.impression.interstitial";

    public Dictionary<string, object?> Parameters { get; } = new() { ["ID"] = placementId, ["MissionID"] = arenaId, ["Wave"] = waveNumber };
}
