/*
 * Registers with the battle's container what units need, split by side. BindShared covers the
 * collections, the search for aim targets and the effect states; BindServer adds the factories
 * that make pawns, players and bots, and BindClient those for state machines and observers.
 * RegisterObservers and RegisterSpawners then connect a client's battle logic to the unit
 * collection and the unit template. BindServer also binds ServerDependencies, which UnitNetwork
 * receives as null on a pure client.
 */
namespace Vortane.Core;

/// <summary>Heroes and bots, their targets, and where they are spawned.</summary>
public sealed class UnitFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle)
    {
        var container = battle.Container;
        battle.BindObjectCollections<UnitNetIdCollection, UnitColliderCollection, UnitNetwork>();
        container.Bind<PlayerCollectionDecorator>().ToSelf().And<IDisposable>().Single();
        container.Bind<PlayersDieObserver>().ToSelf().And<IDisposable>().Single();
        container.Bind<AimTargetColliderCollection>().ToSelf().And<IReadOnlyObjectCollection<Collider, IAimTarget>>().And<IDisposable>().Single();
        container.Bind<AimTargetNetIdCollection>().ToSelf().And<IReadOnlyObjectCollection<uint, IAimTarget>>().And<IDisposable>().Single();
        container.Bind<AimTargetFinder>().ToSelf().Single();
        container.Bind<BulletProcessors>().ToSelf().Single();
        container.Bind<UnitEffectStateFactory>().ToSelf().Single();
        container.Bind<SharedDependencies>().ToSelf().Single();
    }

    public override void BindServer(BattleInstaller battle)
    {
        var container = battle.Container;
        container.Bind<PlayersSpawnArea>().ToInstance(battle.PlayersSpawnArea);
        container.Bind<UnitEffectModelFactory>().ToSelf().Single();
        container.Bind<ServerDependencies>().ToSelf().Single();
        container.Bind<ImpactStateInitializer>().ToSelf().Single();
        container.Bind<IPawnStateMachineHandlerFactory>().To<DefaultStateMachineHandlerFactory>().Single();
        // The template is resolved at once, while binding, so BattleComponentRoster must already
        // be in the container when this method runs.
        container.Bind<PawnFactory>().ToSelf().WithArgs(container.Resolve<BattleComponentRoster>().UnitNetworkTemplate).Single();
        // Bots and players get separate group visions of the same type; the id is what tells them
        // apart when one is resolved.
        container.Bind<UnitAIGroupVision>().ToSelf().And<IDisposable>().WithId(AiGroupVisionOwner.Bot).Single();
        container.Bind<UnitAIGroupVision>().ToSelf().And<IDisposable>().WithId(AiGroupVisionOwner.Player).Single();
        container.Bind<PlayerFactory>().ToSelf().Single();
        container.Bind<BotFactory>().ToSelf().Single();
        container.Bind<UnitSpawnFacade>().ToBoth().Single();
        container.Bind<UnitHandleFacade>().ToSelf().Single();
    }

    public override void BindClient(BattleInstaller battle)
    {
        battle.Container.Bind<UnitStateMachineFactory>().ToSelf().Single();
        battle.Container.Bind<UnitObserverFactory>().ToSelf().Single();
    }

    public override void RegisterObservers(ClientBattleLogic client)
    {
        client.RegisterObserver<UnitCollectionObserver, IReadOnlyObjectCollection<uint, UnitNetwork>>();
        client.RegisterObserver<UnitEmotionObserver, IReadOnlyObjectCollection<uint, UnitNetwork>>();
    }

    /// <summary>
    /// Uses the same template as the server's PawnFactory, so both sides build a unit from the same
    /// parts.
    /// </summary>
    public override void RegisterSpawners(ClientBattleLogic client) =>
        client.RegisterSpawner<UnitSpawner>(client.Container.Resolve<BattleComponentRoster>().UnitNetworkTemplate);
}
