/*
 * Puts the battle's services into its container and starts the systems that change units over
 * time. BindShared binds objects that the installer already holds, among them each service of the
 * roster, and then three classes that the container builds itself. StartServer registers the
 * recovery and loss systems.
 */
namespace Vortane.Core;

/// <summary>The battle's clock, and the services for damage, healing and killing.</summary>
public sealed class ServiceFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle)
    {
        var container = battle.Container;
        container.Bind<SimulationTime>().ToInstance(battle.SimulationTime);
        container.Bind<ReanimationSettings>().ToInstance(battle.ReanimationSettings);
        // A service added to the roster needs its own binding below before a class can ask for it
        // by its interface.
        var roster = battle.ServiceRoster;
        container.Bind<IServiceRoster>().ToInstance(roster);
        container.Bind<IBonusService>().ToInstance(roster.BonusService);
        container.Bind<IDamageService>().ToInstance(roster.DamageService);
        container.Bind<IHealingService>().ToInstance(roster.HealingService);
        container.Bind<IInvincibleService>().ToInstance(roster.InvincibleService);
        container.Bind<IReceiveExpService>().ToInstance(roster.ReceiveExpService);
        container.Bind<IRespawnUnitService>().ToInstance(roster.RespawnUnitService);
        container.Bind<IReanimationService>().ToInstance(roster.ReanimationService);
        container.Bind<ICaptureUnitService>().ToInstance(roster.CaptureUnitService);
        container.Bind<IStaminaService>().ToInstance(roster.StaminaService);
        container.Bind<ICollectEnergyCapsuleService>().ToInstance(roster.CollectEnergyCapsuleService);
        // These have no ready instance: the container has to supply their constructors, for
        // example with the healing service and the damage service bound above.
        container.Bind<PlayersHealthService>().ToSelf().Single();
        container.Bind<ServerKillService>().ToSelf().Single();
        container.Bind<ReviveService>().ToSelf().Single();
    }

    public override void StartServer(ServerBattleLogic server)
    {
        server.Register<HpAutoRecoverySystem>();
        server.Register<EnergyAutoRecoverySystem>();
        server.Register<StaminaAutoRecoverySystem>();
        server.Register<HpAutoLossSystem>();
    }
}
