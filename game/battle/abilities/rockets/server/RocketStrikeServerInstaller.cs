/*
 * Binds the server's factories and handle facades for strikes and for their rockets, each as a
 * single instance.
 */
namespace Vortane.Core.Network.Server;

public sealed class RocketStrikeServerInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<RocketStrikeFactory>().ToBoth().Single();
        container.Bind<RocketStrikeHandleFacade>().ToBoth().Single();
        container.Bind<RocketStrikeProjectileFactory>().ToBoth().Single();
        container.Bind<RocketStrikeProjectileHandleFacade>().ToBoth().Single();
    }
}
