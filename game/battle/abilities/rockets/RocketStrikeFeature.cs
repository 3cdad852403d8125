/*
 * Connects strikes and their rockets to a battle: shared collections, server commands and
 * handlers, and client spawners. Both kinds are set up side by side in each step.
 */
namespace Vortane.Core;

/// <summary>Rockets that rise together and come down on their targets.</summary>
public sealed class RocketStrikeFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle)
    {
        battle.BindObjectCollections<RocketStrikeNetIdCollection, IRocketStrike>();
        // A strike looks here for its own rockets when it assigns targets.
        battle.BindObjectCollections<RocketStrikeProjectileNetIdCollection, IRocketStrikeProjectile>();
    }

    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<RocketStrikeConfig>();
        battle.BindCommands<RocketStrikeProjectileConfig>();
        battle.Container.Install<RocketStrikeServerInstaller>();
    }

    public override void StartServer(ServerBattleLogic server)
    {
        // The results are not kept: resolving is done so that the facades exist and can answer
        // commands.
        server.Container.Resolve<RocketStrikeHandleFacade>();
        server.Container.Resolve<RocketStrikeProjectileHandleFacade>();
    }

    public override void RegisterSpawners(ClientBattleLogic client)
    {
        // Each spawner is paired with the factory that supplies its pooled copies.
        client.RegisterSpawner<Network.Client.RocketStrikeFactory, RocketStrikeSpawner>();
        client.RegisterSpawner<Network.Client.RocketStrikeProjectileFactory, RocketStrikeProjectileSpawner>();
    }
}
