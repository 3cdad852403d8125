/*
 * Carries the player's record and the mission from preparation into battle.
 */
namespace Vortane.Core;

public readonly record struct ConnectingToMatchData(LobbyMemberDto LobbyDto, IMissionConfig MissionConfig);
