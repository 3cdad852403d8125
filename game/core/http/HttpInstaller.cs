/*
 * Binds one Http for all, which keeps no state between calls.
 */
namespace Vortane.Infrastructure;

public sealed class HttpInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IHttp>().To<Http>().Single();
}
