namespace Vortane.Infrastructure;

/// <summary>Names a scene of the content. The loader finds loaded scenes by this address.</summary>
public sealed class SceneAssetReference : AssetRef<SceneAsset>
{
    public SceneAssetReference()
    {
    }

    public SceneAssetReference(string address) : base(address)
    {
    }
}
