/*
 * Maps keys to pools in a dictionary that lookups read and disposal empties.
 */
namespace Vortane.Infrastructure;

/// <summary>Owns its pools: they are disposed with it.</summary>
public class PoolRepository<TKey, T>(Dictionary<TKey, IPool<T>> pools) : IPoolRepository<TKey, T> where TKey : notnull
{
    /// <summary>
    /// Held without copying, so pools that the caller put in beforehand are disposed with the rest.
    /// </summary>
    private readonly Dictionary<TKey, IPool<T>> _pools = pools;
    private bool _isDisposed;

    public PoolRepository() : this([])
    {
    }

    public IPool<T> this[TKey key] => Get(key);

    public void Add(TKey key, IPool<T> pool) => _pools[key] = pool;

    /// <summary>
    /// A key stored with a null pool also counts as missing here, though Contains reports it.
    /// </summary>
    public IPool<T> Get(TKey key) => _pools.GetValueOrDefault(key)
        ?? throw new KeyNotFoundException($"No {typeof(T).Name} has a pool with the key '{key}'. Each template needs one in content/battle/pools/; ContentTests tell which has none.");

    public bool Contains(TKey key) => _pools.ContainsKey(key);

    public void Dispose()
    {
        if (_isDisposed)
            return;
        // Set before the loop, so a call that comes back in during disposal returns at once.
        _isDisposed = true;
        foreach (var pool in _pools.Values)
            pool.Dispose();
        _pools.Clear();
        GC.SuppressFinalize(this);
    }
}
