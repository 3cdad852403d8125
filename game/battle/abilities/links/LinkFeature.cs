/*
 * Sets up links on the server: BindServer binds the commands and the facade, and StartServer
 * resolves the facade so that it exists to receive them.
 */
namespace Vortane.Core;

/// <summary>Lines between units that make them stronger.</summary>
public sealed class LinkFeature : BattleFeature
{
    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<ILinkSpawner>();
        battle.Container.Bind<LinkFacade>().ToSelf().And<IDisposable>().Single();
    }

    public override void StartServer(ServerBattleLogic server) => server.Container.Resolve<LinkFacade>();
}
