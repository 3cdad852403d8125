namespace Vortane.Core.Network.Shared;

/// <summary>The pools of rockets by the asset id of their template.</summary>
public interface IReadOnlyRocketStrikeProjectilePoolRepository : IReadOnlyPoolRepository<uint, RocketStrikeProjectile>;
