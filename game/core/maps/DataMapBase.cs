namespace Vortane.Common;

/// <summary>
/// An asset that maps keys to values, such as a colour for each rarity. Its table is made at the first look-up and
/// kept, so every key may appear only once.
/// </summary>
public abstract class DataMapBase<TKey, TValue> : Asset where TKey : notnull
{
    private IReadOnlyDictionary<TKey, TValue>? _mapCache;

    public bool Contains(TKey key) => GetMap().ContainsKey(key);

    public TValue Get(TKey key) => GetMap()[key];

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => GetMap().TryGetValue(key, out value);

    public virtual IReadOnlyDictionary<TKey, TValue> GetMap() => _mapCache ??= CreateMapCache();

    protected abstract IReadOnlyDictionary<TKey, TValue> CreateMapCache();
}
