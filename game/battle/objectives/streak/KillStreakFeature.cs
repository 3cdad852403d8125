/*
 * Wires the kill streak into a battle. The battle's KillStreakState is bound both as itself, for
 * the server handler that writes it, and as a read-only interface, for the client that follows it.
 * The server counts kills, while the client spawns bonuses, gives them views and shows the streak.
 */
namespace Vortane.Core;

/// <summary>Robots that fall without a pause, and what drops for them.</summary>
public sealed class KillStreakFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle)
    {
        battle.Container.Bind<KillStreakState>().ToSelf().And<IReadOnlyKillStreakState>().ToInstance(battle.KillStreakState);
        battle.Container.Bind<KillStreakConfig>().ToInstance(battle.KillStreakConfig);
    }

    public override void StartServer(ServerBattleLogic server) => server.Register<KillStreakServerHandler>();

    public override void RegisterObservers(ClientBattleLogic client) =>
        client.RegisterObserver<StreakBonusInitializeObservable, IReadOnlyObjectCollection<uint, ISharedStreakBonus>>();

    public override void RegisterSpawners(ClientBattleLogic client) => client.RegisterSpawner<StreakBonusSpawner>();

    /// <summary>
    /// The argument is evaluated first, so the handler exists before the observer that listens to
    /// its timer.
    /// </summary>
    public override void StartClient(ClientBattleLogic client) =>
        client.RegisterObserver<KillStreakObserver, IReadOnlyKillStreakState>(client.Register<KillStreakClientHandler>());
}
