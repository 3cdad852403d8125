namespace Vortane.Core;

/// <summary>Adds a battle feature's bindings. It is in the battle's scene and is run by the battle installer.</summary>
public abstract class CustomSceneInstaller : SceneComponent
{
    public Container Container = null!;

    public void InstallBindings(Container container)
    {
        Container = container;
        InstallBindings();
    }

    public abstract void InstallBindings();
}
