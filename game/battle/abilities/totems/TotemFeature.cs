/*
 * Registers totems with a battle: the shared collections, the server's commands and bindings, and
 * the client's observer and spawner.
 */
namespace Vortane.Core;

/// <summary>Totems that help robots until they are shot down.</summary>
public sealed class TotemFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle) => battle.BindObjectCollections<TotemNetIdCollection, TotemColliderCollection, ITotem>();

    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<TotemConfig>();
        battle.Container.Install<TotemServerInstaller>();
    }

    /// <summary>
    /// Resolving is enough to start the server side, because the facade's constructor begins to
    /// answer totem commands; the result need not be kept.
    /// </summary>
    public override void StartServer(ServerBattleLogic server) => server.Container.Resolve<TotemHandleFacade>();

    public override void RegisterObservers(ClientBattleLogic client) => client.RegisterObserver<TotemCollectionObserver, IReadOnlyObjectCollection<uint, ITotem>>();

    public override void RegisterSpawners(ClientBattleLogic client) => client.RegisterSpawner<Network.Client.TotemFactory, TotemSpawner>();
}
