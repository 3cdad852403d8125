namespace Vortane.Core;

/// <summary>Adds a battle feature's bindings. An asset, so that several scenes can list it.</summary>
public abstract class CustomScriptableInstaller : Asset
{
    public Container Container = null!;

    public void InstallBindings(Container container)
    {
        // An asset serves all battles, and tests play several at a time.
        lock (this)
        {
            Container = container;
            InstallBindings();
        }
    }

    public abstract void InstallBindings();
}
