namespace Engine;

/// <summary>
/// Refers to something in content without loading it together with the object that has this reference. In a file it is
/// just the address.
/// </summary>
/// <typeparam name="T">An asset, a <see cref="SceneObject"/> for a template, or a component on its root.</typeparam>
public class AssetRef<T> : IAssetRef, ICopiesItself where T : class
{
    public AssetRef() { }

    public AssetRef(string address) => Address = address;

    public string Address { get; private set; } = "";

    /// <summary>Content may leave a reference out.</summary>
    public bool IsSet => Address.Length > 0;

    string IAssetRef.Address
    {
        set => Address = value;
    }

    Type IAssetRef.Wanted => typeof(T);

    public Task<T> Load(Content content, IProgress<float>? progress = null, CancellationToken token = default) => content.Load<T>(Address, progress, token);

    public T LoadNow(Content content) => content.LoadNow<T>(Address);

    object ICopiesItself.CopyInto(CopyMap map) => this;

    public override string ToString() => Address;
}

internal interface IAssetRef
{
    string Address { set; }

    Type Wanted { get; }
}
