/*
 * Connects chain lightning to a battle: shared collections, server commands and services, and the
 * client's spawner with its factory.
 */
namespace Vortane.Core;

/// <summary>Lightning that jumps from robot to robot.</summary>
public sealed class ChainLightningFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle) => battle.BindObjectCollections<ChainLightningNetIdCollection, IChainLightning>();

    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<ChainLightningConfig>();
        battle.Container.Install<ChainLightningServerInstaller>();
    }

    /// <summary>
    /// The result is dropped because the facade is resolved for its constructor, which registers
    /// the answer to launch commands.
    /// </summary>
    public override void StartServer(ServerBattleLogic server) => server.Container.Resolve<ChainLightningHandleFacade>();

    public override void RegisterSpawners(ClientBattleLogic client) =>
        client.RegisterSpawner<Network.Client.ChainLightningFactory, ChainLightningSpawner>();
}
