/*
 * Binds the server's area factory and the facade that needs it, each as Single.
 */
namespace Vortane.Core.Network.Server;

public sealed class UnitEffectsAreaServerInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<UnitEffectsAreaFactory>().ToBoth().Single();
        container.Bind<UnitEffectsAreaHandleFacade>().ToBoth().Single();
    }
}
