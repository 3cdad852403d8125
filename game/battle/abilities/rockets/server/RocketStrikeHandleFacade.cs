/*
 * Answers each command for a RocketStrikeConfig by taking a strike from the factory, giving it its
 * config, passing it to Handle and launching it. Each RocketLaunched event of the strike then
 * sends a command for one rocket, with the strike as the unit that it starts from.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Starts the rocket strikes of a battle.</summary>
public sealed class RocketStrikeHandleFacade : BattleObjectHandleFacade<IRocketStrike>
{
    private readonly RocketStrikeFactory _factory;
    private readonly ObjectCommandSender<RocketStrikeProjectileConfig> _projectileCommands;

    public RocketStrikeHandleFacade(
        ObjectCollectionRepository<IRocketStrike> rocketStrikeCollections, RocketStrikeFactory factory,
        ObjectCommandSender<RocketStrikeProjectileConfig> projectileCommands, IObjectCommandReceiver<RocketStrikeConfig> commands)
        : base(rocketStrikeCollections)
    {
        (_factory, _projectileCommands) = (factory, projectileCommands);
        Answer(commands, CreateRocketStrike);
    }

    /// <summary>All rockets are flying when this returns. They start at the unit, whatever the position.</summary>
    public void CreateRocketStrike(RocketStrikeConfig rocketStrikeConfig, NetObject unitIdentity, Vector3 position)
    {
        var strike = _factory.Create(rocketStrikeConfig, unitIdentity);
        strike.State.Config = rocketStrikeConfig;
        // Subscribes before Launch, because a rocket event raised during that call would otherwise
        // be missed and its rocket never sent.
        Handle(strike, life => life.Add(OnRocketLaunched, on => strike.RocketLaunched += on, off => strike.RocketLaunched -= off));
        strike.Launch();
    }

    private void OnRocketLaunched(IRocketStrike strike)
    {
        // The config read here is the one set before Launch; without it there is no projectile to
        // send.
        if (strike.State.Config is { } config)
            _projectileCommands.SendInstantiateForUnit(config.Projectile, strike.Identity!, strike.Position);
    }
}
