/*
 * Binds the server's mine services as single instances, so that whoever resolves one shares its
 * state and subscriptions.
 */
namespace Vortane.Core.Network.Server;

public sealed class MineServerInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<MineFactory>().ToBoth().Single();
        container.Bind<MineHandleFacade>().ToBoth().Single();
        container.Bind<OldUnitMineDestroyerFactory>().ToBoth().Single();
        container.Bind<OldUnitMineDestroyHandler>().ToBoth().Single();
    }
}
