/*
 * Registers the server's services for spawning bots on command, and creates the mediator when the
 * battle's server starts.
 */
namespace Vortane.Core;

/// <summary>Robots that come besides the waves, called by what happens in the battle.</summary>
public sealed class BotSpawnerFeature : BattleFeature
{
    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<BotSpawnerConfig>();
        var container = battle.Container;
        container.Bind<BotSpawnerFactory>().ToSelf().Single();
        container.Bind<SpawnAreaFinder>().ToSelf().Single();
        container.Bind<BotWaveSourceFacade>().ToSelf().And<IDisposable>().Single();
        container.Bind<BotCustomSpawnerMediator>().ToSelf().And<IDisposable>().Single();
    }

    /// <summary>
    /// The result is not needed: the mediator's constructor subscribes to the spawn command, and
    /// without this call nothing here would create it.
    /// </summary>
    public override void StartServer(ServerBattleLogic server) => server.Container.Resolve<BotCustomSpawnerMediator>();
}
