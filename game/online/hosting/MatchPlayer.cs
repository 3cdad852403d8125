namespace Vortane.Services.DGS;

/// <summary>Somebody whom a battle expects, by his player identifier; without one it is whoever comes.</summary>
public sealed record MatchPlayer(string? Id);
