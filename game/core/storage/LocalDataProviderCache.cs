namespace Vortane.Infrastructure;

/// <summary>
/// Reads each record once and then returns the same object. Changes to that object are seen by all readers, but stored
/// only by the next <see cref="Set"/>.
/// </summary>
public sealed class LocalDataProviderCache(ILocalDataProvider dataProvider) : ILocalDataProvider
{
    private readonly ILocalDataProvider _dataProvider = dataProvider;
    private readonly Dictionary<string, object?> _cache = [];

    public bool Contains(string key) => _cache.ContainsKey(key) || _dataProvider.Contains(key);

    public T? Get<T>(string key)
    {
        if (!_cache.TryGetValue(key, out var cached))
            _cache[key] = cached = _dataProvider.Get<T>(key);
        return cached is T value ? value : default;
    }

    public void Set<T>(string key, T value)
    {
        _cache[key] = value;
        _dataProvider.Set(key, value);
    }
}
