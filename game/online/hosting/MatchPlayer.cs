namespace Vortane.Services.DGS;

/// <summary>Somebody whom a battle expects, by his player identifier.</summary>
public sealed record MatchPlayer(string Id);
