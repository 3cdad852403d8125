namespace Vortane.Core.Network.Shared;

/// <summary>What a client sends when it joins a battle.</summary>
public readonly record struct LobbyMemberDto(PlayerDto Player, HeroDto Hero) : INetMessage;
