/*
 * Picks the pool by the asset id of the config's template, takes a rocket from it and puts it at
 * the source's position. It also initialises the rocket's impact state, so the caller gets a
 * rocket that lacks only its host, config and launch.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Takes rockets from their pools and places them on their launcher.</summary>
public sealed class RocketStrikeProjectileFactory(IReadOnlyRocketStrikeProjectilePoolRepository poolRepository, ImpactStateInitializer impactStateInitializer)
{
    public IRocketStrikeProjectile Create(RocketStrikeProjectileConfig config, NetObject source)
    {
        var rocket = poolRepository[config.Template.Identity.AssetId].Get();
        rocket.Transform.Position = source.Transform.Position;
        impactStateInitializer.Init(rocket.ImpactState, rocket);
        return rocket;
    }
}
