/*
 * Binds one shared AssetSceneLoader, so that unloading finds the scenes loaded earlier.
 */
namespace Vortane.Infrastructure;

public sealed class ScenesInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<ISceneLoader>().To<AssetSceneLoader>().Single();
}
