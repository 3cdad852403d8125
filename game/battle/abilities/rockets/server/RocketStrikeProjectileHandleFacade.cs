/*
 * Answers each command for a RocketStrikeProjectileConfig with one rocket. The factory takes it
 * from its pool and places it at the launching unit; the rocket then gets its host id and config,
 * goes through Handle and is launched.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Launches the rockets of a battle.</summary>
public sealed class RocketStrikeProjectileHandleFacade : BattleObjectHandleFacade<IRocketStrikeProjectile>
{
    private readonly RocketStrikeProjectileFactory _factory;

    public RocketStrikeProjectileHandleFacade(
        ObjectCollectionRepository<IRocketStrikeProjectile> rocketStrikeProjectileCollections, RocketStrikeProjectileFactory factory,
        IObjectCommandReceiver<RocketStrikeProjectileConfig> commands) : base(rocketStrikeProjectileCollections)
    {
        _factory = factory;
        Answer(commands, CreateRocketStrikeProjectile);
    }

    /// <param name="unitIdentity">The strike that launches it.</param>
    public void CreateRocketStrikeProjectile(RocketStrikeProjectileConfig rocketStrikeProjectileConfig, NetObject unitIdentity, Vector3 position)
    {
        var rocket = _factory.Create(rocketStrikeProjectileConfig, unitIdentity);
        rocket.State.HostUnitId = unitIdentity.NetId;
        rocket.State.Config = rocketStrikeProjectileConfig;
        Handle(rocket);
        // Comes last because Launch raises Launched on the server before it returns, so a listener
        // can already read the host id and config set above.
        rocket.State.Launch();
    }
}
