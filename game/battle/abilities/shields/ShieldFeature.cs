/*
 * Wires shields into a battle: the server binds the commands, the factory and the facade that uses
 * both, while clients get a spawner.
 */
namespace Vortane.Core;

/// <summary>Shields that stop the bullets of one side.</summary>
public sealed class ShieldFeature : BattleFeature
{
    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<IShield>();
        battle.Container.Bind<ShieldFactory>().ToSelf().Single();
        battle.Container.Bind<ShieldHandleFacade>().ToSelf().And<IDisposable>().Single();
    }

    /// <summary>
    /// The result is dropped because the facade's constructor already subscribes to the commands.
    /// </summary>
    public override void StartServer(ServerBattleLogic server) => server.Container.Resolve<ShieldHandleFacade>();

    public override void RegisterSpawners(ClientBattleLogic client) => client.RegisterSpawner<ShieldSpawner>();
}
