namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class RocketStrikeProjectileFactory(IReadOnlyRocketStrikeProjectilePoolRepository poolRepository) : BattleObjectFactory<RocketStrikeProjectile>(poolRepository);
