/*
 * Connects mines to a battle: collections for all sides, commands and services for the server, and
 * a spawner for clients.
 */
namespace Vortane.Core;

/// <summary>Mines that bots and heroes leave behind.</summary>
public sealed class MineFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle) => battle.BindObjectCollections<MineNetIdCollection, IMine>();

    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<MineConfig>();
        battle.Container.Install<MineServerInstaller>();
    }

    public override void StartServer(ServerBattleLogic server)
    {
        // Resolved for the effect of its constructor, which begins to answer the MineConfig
        // commands bound in BindServer.
        server.Container.Resolve<MineHandleFacade>();
        server.Keep(server.Container.Resolve<OldUnitMineDestroyHandler>());
    }

    public override void RegisterSpawners(ClientBattleLogic client) => client.RegisterSpawner<Network.Client.MineFactory, MineSpawner>();
}
