namespace Vortane.Core;

/// <summary>The more heroes, the harder the robots.</summary>
public sealed class DifficultyFeature : BattleFeature
{
    public override void BindServer(BattleInstaller battle) =>
        battle.Container.Bind<DdaSystem>().ToBoth().ToMethod(container => new DdaSystem(container.Create<DdaLevelReporter>(), new DdaServiceRepository())).Single();

    /// <summary>
    /// Registers the service before other listeners to new units, so that everything that reads a boss's health finds
    /// the factor included.
    /// </summary>
    public override void StartServer(ServerBattleLogic server)
    {
        var repository = server.Register<HealthStateRepository>();
        server.Container.Resolve<IDdaSystem>().RegisterService(server.Container.Create<HealthIncreasingService>(repository));
    }
}
