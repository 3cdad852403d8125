/*
 * Keeps objects in a dictionary and tells listeners about them after the dictionary has changed,
 * so a listener that looks a key up sees the new state. Only Add and Remove raise events; the
 * indexer and Dispose change the contents silently.
 */
using System.Collections;

namespace Vortane.Infrastructure;

/// <inheritdoc/>
public abstract class ObjectBaseCollection<TKey, TValue> : IObjectCollection<TKey, TValue>, IDisposable where TKey : notnull
{
    private readonly Dictionary<TKey, TValue> _values = [];

    public virtual event Action<TValue>? Added;
    public virtual event Action<TValue>? Removed;

    public virtual int Count => _values.Count;

    public virtual IEnumerable<TKey> Keys => _values.Keys;

    public virtual IEnumerable<TValue> Values => _values.Values;

    public virtual TValue this[TKey key]
    {
        get => _values[key];
        set => _values[key] = value;
    }

    public virtual void Add(TKey key, TValue value)
    {
        _values[key] = value;
        Added?.Invoke(value);
    }

    public virtual void Remove(TKey key)
    {
        // An unknown key is ignored without an event. The value is fetched while removing, because
        // listeners get the value and not the key.
        if (_values.Remove(key, out var value))
            Removed?.Invoke(value);
    }

    public virtual bool Contains(TKey key) => _values.ContainsKey(key);

    public virtual bool TryGet(TKey key, [MaybeNullWhen(false)] out TValue value) => _values.TryGetValue(key, out value);

    /// <summary>
    /// Throws KeyNotFoundException for a missing key; TryGet is the way to ask without that.
    /// </summary>
    public virtual TValue Get(TKey key) => _values[key];

    /// <summary>
    /// Runs over the live dictionary: adding a new key during a loop makes its next step throw.
    /// </summary>
    public virtual IEnumerator<TValue> GetEnumerator() => _values.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Removes everything without raising events.</summary>
    public virtual void Dispose()
    {
        _values.Clear();
        GC.SuppressFinalize(this);
    }
}
