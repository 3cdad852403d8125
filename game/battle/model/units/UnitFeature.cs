namespace Vortane.Core;

/// <summary>Heroes and bots, and where they come into the battle.</summary>
public sealed class UnitFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle)
    {
        battle.BindObjectCollections<UnitNetIdCollection, UnitNetwork>();
        battle.Container.Bind<PlayerCollectionDecorator>().ToSelf().And<IDisposable>().Single();
    }

    public override void BindServer(BattleInstaller battle) => battle.Container.Bind<PlayersSpawnArea>().ToInstance(battle.PlayersSpawnArea);

    public override void RegisterSpawners(ClientBattleLogic client) =>
        client.RegisterSpawner<UnitSpawner>(client.Container.Resolve<BattleComponentRoster>().UnitNetworkTemplate);
}
