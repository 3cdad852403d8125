namespace Engine;

/// <summary>
/// An asset, component or record that puts itself in order when content has filled it: it numbers its entries, cuts
/// lists, derives fields. Every reference is set by then; what is required is checked afterwards. Records come before
/// what holds them. It has to come to the same result on every peer.
/// </summary>
public interface INormalised
{
    /// <param name="address">Of the file it stands in. Whatever is thrown becomes an error of that file.</param>
    void Normalise(string address);
}
