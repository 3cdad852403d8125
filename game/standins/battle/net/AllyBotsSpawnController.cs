/*
 * Keeps the expected players readable; a connecting player or a spawn request changes nothing.
 */
namespace Vortane.Core;

/// <summary>Fills no places yet.</summary>
public sealed class AllyBotsSpawnController(IReadOnlyList<MatchPlayer> expected)
{
    public IReadOnlyList<MatchPlayer> Expected { get; } = expected;

    public void OnPlayerConnected(LobbyMemberDto lobbyMember) { }

    public void Spawn(IMissionConfig mission) { }
}
