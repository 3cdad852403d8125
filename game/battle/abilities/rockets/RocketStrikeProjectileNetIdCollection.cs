namespace Vortane.Core.Battle.Shared;

/// <summary>All rockets in the battle.</summary>
public sealed class RocketStrikeProjectileNetIdCollection : ObjectBaseCollection<uint, IRocketStrikeProjectile>;
