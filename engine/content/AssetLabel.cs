namespace Engine;

/// <summary>
/// A list of things that are loaded or downloaded together, by their addresses. "units/*" names a whole folder, so that
/// what is added there needs no entry here.
/// </summary>
public sealed class AssetLabel : Asset
{
    [Authored] private AssetRef<object>[] _assets = [];

    public IReadOnlyList<AssetRef<object>> Assets => _assets;
}
