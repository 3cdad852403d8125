namespace Vortane.Infrastructure;

/// <summary>Names a scene of the content. The loader knows what it has loaded by the address.</summary>
public sealed class SceneAssetReference : AssetRef<SceneAsset>
{
    public SceneAssetReference()
    {
    }

    public SceneAssetReference(string address) : base(address)
    {
    }
}
