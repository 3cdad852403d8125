/*
 * Binds the server's lightning factory and the facade that takes it as a constructor argument.
 */
namespace Vortane.Core.Network.Server;

public sealed class ChainLightningServerInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ChainLightningFactory>().ToBoth().Single();
        container.Bind<ChainLightningHandleFacade>().ToBoth().Single();
    }
}
