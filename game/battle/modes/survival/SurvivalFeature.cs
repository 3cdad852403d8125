/*
 * Connects the survival mode to a battle on both sides. BindServer registers the server's
 * services, BindClient prepares pools of robot views, and RegisterObservers and StartClient add
 * the analytics observer and the mode's handler. The client methods first check that the mission's
 * mode is a SurvivalModeConfig and do nothing otherwise, while BindServer makes no such check.
 */
namespace Vortane.Core;

/// <summary>Waves of robots, how they come and how they grow.</summary>
public sealed class SurvivalFeature : BattleFeature
{
    public override void BindServer(BattleInstaller battle)
    {
        var container = battle.Container;
        container.Install<BotProgressionInstaller>();
        container.Bind<BattlePointsService>().ToSelf().Single();
        container.Bind<SurvivalModePlayersWatcher>().ToSelf().And<IDisposable>().Single();
        container.Bind<ImpactSpawnAffectSpawnerMediator>().ToSelf().Single();
        container.Bind<SurvivalModeStateLootObserver>().ToSelf().Single();
        // The players' centre is handed over explicitly, so this factory gets it as the position
        // provider for its robots without a general binding for that interface.
        container.Bind<BotSpawnFactory>().ToSelf().And<IDisposable>().ToMethod(inner => inner.Create<BotSpawnFactory>(inner.Create<ByPlayersPositionProvider>())).Single();
    }

    /// <summary>Creates the robots' views before they are needed.</summary>
    public override void BindClient(BattleInstaller battle)
    {
        var container = battle.Container;
        if (container.Resolve<IMissionConfig>().BattleMode is not SurvivalModeConfig mode)
            return;
        var pools = new List<TemplatePoolConfig<BattleUnitView, IPoolConfig>>();
        foreach (var (template, count) in new SurvivalUnitViewTemplatesCountProvider(mode).TemplatesCount)
        {
            var pool = new NativePoolConfig(count, count, $"{template.SceneObject.Name}_Root");
            container.Bind<IDisposable>().ToInstance(pool);
            pools.Add(new(template, pool));
        }

        // The extra brackets keep the array as one argument instead of spreading the pools over
        // several.
        container.Bind<UnitViewPoolRepository>().ToInterfaces().WithArgs([pools.ToArray()]).Single();
    }

    public override void RegisterObservers(ClientBattleLogic client)
    {
        if (client.MissionConfig.BattleMode is SurvivalModeConfig)
            client.RegisterObserver<SurvivalModeStateAnalyticsObserver, SurvivalModeState>();
    }

    public override void StartClient(ClientBattleLogic client)
    {
        if (client.MissionConfig.BattleMode is SurvivalModeConfig)
            client.Register<SurvivalModeHandler>().Initialize();
    }
}
