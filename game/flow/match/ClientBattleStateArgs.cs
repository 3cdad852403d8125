namespace Vortane.Core;

/// <summary>Where a client's battle is, and its local player.</summary>
public sealed class ClientBattleStateArgs(IMissionConfig missionConfig, LobbyMemberDto lobbyDto)
{
    public string ServerAddress { get; set; } = "";
    public int? ServerPort { get; set; }
    public string MatchId { get; set; } = Guid.NewGuid().ToString();
    public IMissionConfig MissionConfig { get; } = missionConfig;
    public LobbyMemberDto LobbyDto { get; } = lobbyDto;
}
