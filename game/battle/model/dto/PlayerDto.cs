namespace Vortane.Core;

/// <summary>A player's identity.</summary>
/// <param name="AvatarId">Null when none is chosen.</param>
public readonly record struct PlayerDto(string Id, string Name, string? AvatarId) : IReadOnlyPlayer;
