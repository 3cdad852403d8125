/*
 * Plugs traps into a battle: the lookups by net id and collider for both sides, commands and
 * handling for the server, and an observer and a spawner for the client.
 */
namespace Vortane.Core;

/// <summary>Traps that hold a hero until the others shoot them off.</summary>
public sealed class TrapFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle) => battle.BindObjectCollections<TrapNetIdCollection, TrapColliderCollection, ITrap>();

    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<ITrap>();
        battle.Container.Install<TrapServerInstaller>();
    }

    /// <summary>
    /// The result is dropped on purpose: resolving builds the facade, and its constructor is what
    /// starts answering trap commands.
    /// </summary>
    public override void StartServer(ServerBattleLogic server) => server.Container.Resolve<TrapHandleFacade>();

    public override void RegisterObservers(ClientBattleLogic client) => client.RegisterObserver<TrapCollectionObserver, IReadOnlyObjectCollection<uint, ITrap>>();

    public override void RegisterSpawners(ClientBattleLogic client) => client.RegisterSpawner<Network.Client.TrapFactory, TrapSpawner>();
}
