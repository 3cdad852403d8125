/*
 * Offers the factory only through its interfaces, so classes name the kind they need.
 */
namespace Vortane.Infrastructure;

public sealed class ObjectFactoryInstaller : IInstaller
{
    public void Install(Container container) =>
        container.Bind<ContainerObjectFactory>().ToInterfaces().Transient().PerContainer();
}
