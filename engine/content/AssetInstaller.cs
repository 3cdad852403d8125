namespace Engine;

/// <summary>An installer that is an asset. Battles share it, so it must not keep any state.</summary>
public abstract class AssetInstaller : Asset, IInstaller
{
    public abstract void Install(Container container);
}
