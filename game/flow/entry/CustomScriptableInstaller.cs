namespace Vortane.Core;

/// <summary>Adds a battle feature's bindings. An asset, so that several scenes can list it.</summary>
public abstract class CustomScriptableInstaller : Asset
{
    public Container Container = null!;

    public void InstallBindings(Container container)
    {
        // One asset serves all battles, and tests run several at the same time.
        lock (this)
        {
            Container = container;
            InstallBindings();
        }
    }

    public abstract void InstallBindings();
}
