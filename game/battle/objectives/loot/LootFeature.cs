/*
 * Connects loot to a battle. The Bind methods fill the container: shared code gets the collection
 * of loot, the server its services and the client its item list. The other overrides register the
 * death handler, the observer and the spawner with the battle logic of their side.
 */
namespace Vortane.Core;

/// <summary>What beaten robots leave for each player.</summary>
public sealed class LootFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle) => battle.BindObjectCollections<LootNetIdCollection, Loot>();

    public override void BindServer(BattleInstaller battle)
    {
        battle.Container.Install<LootServerInstaller>();
        battle.Container.Bind<ExpFacade>().ToSelf().Single();
    }

    public override void StartServer(ServerBattleLogic server) => server.Register<DeathHandler>();

    public override void BindClient(BattleInstaller battle) => battle.Container.Bind<LootItemCollection>().ToSelf().Single();

    public override void RegisterObservers(ClientBattleLogic client) => client.RegisterObserver<LootCollectionObserver, IReadOnlyObjectCollection<uint, Loot>>();

    public override void RegisterSpawners(ClientBattleLogic client) => client.RegisterSpawner<LootSpawner>();
}
