namespace Vortane.Core.Network.Client;

/// <inheritdoc/>
public sealed class RocketStrikeProjectileSpawner(ObjectCollectionRepository<IRocketStrikeProjectile> rocketStrikeProjectileCollections, IRocketStrikeProjectileTemplateRoster templateRoster, RocketStrikeProjectileFactory factory)
    : BattleObjectSpawner<IRocketStrikeProjectile, RocketStrikeProjectile>(rocketStrikeProjectileCollections, templateRoster.Templates, factory);
