namespace Vortane.Core.Scripts.Systems.Client.Analytics.Data.OfferData;

/// <summary>Something happened to an offer that opens by itself.</summary>
public abstract class OfferEventData(string offerId, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public abstract string Key { get; }

    public Dictionary<string, object?> Parameters { get; } = new() { ["ID"] = offerId, ["MissionID"] = arenaId, ["Wave"] = waveNumber };
}
