namespace Vortane.Services.DGS;

/// <summary>A player whom a battle expects, by player identifier; null stands for any player.</summary>
public sealed record MatchPlayer(string? Id);
