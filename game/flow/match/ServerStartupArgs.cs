namespace Vortane.Core;

/// <summary>What a battle server plays, and which players it waits for.</summary>
public sealed class ServerStartupArgs(IMissionConfig missionConfig, IReadOnlyList<MatchPlayer> matchPlayers)
{
    public ServerStartupArgs(IMissionConfig missionConfig) : this(missionConfig, []) { }

    public IMissionConfig MissionConfig { get; } = missionConfig;
    public IReadOnlyList<MatchPlayer> MatchPlayers { get; } = matchPlayers;
    public int? Port { get; set; }
}
