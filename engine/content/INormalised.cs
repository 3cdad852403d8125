namespace Engine;

/// <summary>
/// An asset, component or record with values to derive or correct after content has filled it, such as the numbers of
/// its entries. All references are set by then; required values are checked afterwards. Records are normalised before
/// the object that contains them. The result must be the same on every peer.
/// </summary>
public interface INormalised
{
    /// <param name="address">The address of its file. Any exception becomes an error of that file.</param>
    void Normalise(string address);
}
