namespace Vortane.Core;

/// <summary>Waves of robots, how they come and how they grow.</summary>
public sealed class SurvivalFeature : BattleFeature
{
    public override void BindServer(BattleInstaller battle)
    {
        var container = battle.Container;
        container.Bind<PatternBlockApplier>().ToBoth().Single();
        container.Bind<BotProgressionService>().ToSelf().Single();
        container.Bind<BattlePointsService>().ToSelf().Single();
        container.Bind<SurvivalModePlayersWatcher>().ToSelf().And<IDisposable>().Single();
        container.Bind<ImpactSpawnAffectSpawnerMediator>().ToSelf().Single();
        container.Bind<BotSpawnFactory>().ToSelf().And<IDisposable>().ToMethod(inner => inner.Create<BotSpawnFactory>(inner.Create<ByPlayersPositionProvider>())).Single();
    }
}
