namespace Engine;

/// <summary>An installer that is an asset; it keeps nothing between two runs, for battles share it.</summary>
public abstract class AssetInstaller : Asset, IInstaller
{
    public abstract void Install(Container container);
}
