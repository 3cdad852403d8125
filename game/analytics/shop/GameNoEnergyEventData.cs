namespace Vortane.Core.Scripts.Systems.Client.Analytics.Data;

/// <summary>What a player with too little energy does.</summary>
public sealed class GameNoEnergyEventData(int arenaId, int waveNumber, string action) : IAnalyticsEventData
{
    public string Key => "game.no_energy";

    public Dictionary<string, object?> Parameters { get; } = new() { ["MissionID"] = arenaId, ["Wave"] = waveNumber, ["Action"] = action };
}
