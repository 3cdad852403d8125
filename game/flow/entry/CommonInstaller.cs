/*
 * Binds a single InternetConnectionAwaiter, shared by all who resolve it.
 */
namespace Vortane.Infrastructure;

public sealed class CommonInstaller : SceneInstaller
{
    public override void Install(Container container) => container.Bind<InternetConnectionAwaiter>().ToSelf().Single();
}
