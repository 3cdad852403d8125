/*
 * Binds the server's trap factory, handler factory and facade, one instance of each.
 */
namespace Vortane.Core.Network.Server;

public sealed class TrapServerInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<TrapFactory>().ToBoth().Single();
        container.Bind<TrapHandlerFactory>().ToBoth().Single();
        container.Bind<TrapHandleFacade>().ToBoth().Single();
    }
}
