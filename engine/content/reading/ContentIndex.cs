namespace Engine.Reading;

/// <summary>Finds files by their addresses: the path without its extension, or just the name if it is unique.</summary>
internal sealed class ContentIndex
{
    private readonly ContentItem[] _items;
    private readonly Dictionary<string, ContentItem?> _byAddress, _byName;
    private readonly Dictionary<uint, ContentItem> _networkIds;

    /// <param name="before">The index that this one replaces. What it has loaded is kept.</param>
    public ContentIndex(IEnumerable<IContentSource> sources, ContentIndex? before = null)
    {
        _networkIds = before?._networkIds ?? [];
        var known = before?._items.ToDictionary(item => (item.File, item.Source));
        var byFile = new Dictionary<string, ContentItem>();
        foreach (var source in sources)
        {
            foreach (var file in source.Files)
                byFile.TryAdd(file, known?.GetValueOrDefault((file, source)) ?? new ContentItem(file, source));
        }

        foreach (var (file, item) in byFile)
        {
            if (item.Ending == ".json" && byFile.TryGetValue(item.Address, out var beside))
            {
                beside.Settings = item;
                byFile.Remove(file);
            }
        }

        _items = [.. byFile.Values];
        Array.Sort(_items, static (a, b) => string.CompareOrdinal(a.File, b.File));
        _byAddress = new(_items.Length);
        _byName = new(_items.Length);
        foreach (var item in _items)
        {
            // An address or name that two files share is ambiguous, so it finds neither.
            if (!_byAddress.TryAdd(item.Address, item))
                _byAddress[item.Address] = null;
            if (!_byName.TryAdd(item.Name, item))
                _byName[item.Name] = null;
        }
    }

    /// <summary>All files, in the order of their paths.</summary>
    public IReadOnlyList<ContentItem> Items => _items;

    public ContentItem? Find(string address) => _byAddress.GetValueOrDefault(address) ?? _byName.GetValueOrDefault(address)
        ?? Array.Find(_items, item => item.File == address);

    /// <summary>Reserves the id for a template. False if a template in another file has it already.</summary>
    public bool ReserveNetworkId(uint id, ContentItem item, out ContentItem holder)
    {
        if (!_networkIds.TryGetValue(id, out holder!))
            _networkIds[id] = holder = item;
        return holder == item;
    }

    /// <summary>All files below a folder, in the order of their paths. Content writes this as "units/*".</summary>
    public IReadOnlyList<ContentItem> Below(string folder) =>
        Array.FindAll(_items, item => folder.Length == 0 || item.File.Length > folder.Length && item.File[folder.Length] == '/' && item.File.StartsWith(folder, StringComparison.Ordinal));

    /// <summary>Why an address finds nothing.</summary>
    public string Explain(string address)
    {
        var twins = _items.Where(item => item.Address == address || item.Name == address).Select(item => item.File).ToArray();
        return twins.Length > 1
            ? $"'{address}' could be {string.Join(" or ", twins)}. Write more of the path{(twins.Distinct().Count() > 1 ? ", or its ending" : "")}."
            : $"There is no '{address}'.{Words.Near(address, _items.SelectMany(item => new[] { item.Address, item.Name }))}";
    }
}
