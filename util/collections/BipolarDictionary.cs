/*
 * Keeps one-to-one pairs that can be looked up from either side. Two dictionaries hold each pair,
 * one in each direction, and whatever changes one has to change the other, or the lookups
 * disagree. Add refuses a key or value that is taken, whereas the indexers go through Pair, which
 * first removes the old partners.
 */
namespace Corestone.Runtime;

/// <inheritdoc cref="IReadOnlyBipolarDictionary{TKey, TUniqueValue}"/>
public sealed class BipolarDictionary<TKey, TUniqueValue> : IReadOnlyBipolarDictionary<TKey, TUniqueValue>
    where TKey : notnull
    where TUniqueValue : notnull
{
    private readonly Dictionary<TKey, TUniqueValue> _byKeys = [];
    private readonly Dictionary<TUniqueValue, TKey> _byValues = [];

    /// <summary>Setting it makes a pair of the two; their former partners are removed.</summary>
    public TKey this[TUniqueValue key]
    {
        get => _byValues[key];
        set => Pair(value, key);
    }

    /// <inheritdoc cref="this[TUniqueValue]"/>
    public TUniqueValue this[TKey key]
    {
        get => _byKeys[key];
        set => Pair(key, value);
    }

    /// <summary>
    /// Either dictionary would do, since both hold the same number of pairs.
    /// </summary>
    public int Count => _byKeys.Count;

    public IEnumerable<TKey> Keys => _byKeys.Keys;

    public IEnumerable<TUniqueValue> Values => _byKeys.Values;

    public bool ContainsKey(TKey key) => _byKeys.ContainsKey(key);

    public bool ContainsValue(TUniqueValue key) => _byValues.ContainsKey(key);

    public bool TryGetKey(TUniqueValue value, [MaybeNullWhen(false)] out TKey key) => _byValues.TryGetValue(value, out key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TUniqueValue value) => _byKeys.TryGetValue(key, out value);

    /// <summary>Fails without a change if either of the two is already present.</summary>
    public void Add(TKey key, TUniqueValue value)
    {
        // A taken key throws here, before anything has changed. If only the value is taken, the
        // key just added is withdrawn again.
        _byKeys.Add(key, value);
        if (_byValues.TryAdd(value, key))
            return;
        _byKeys.Remove(key);
        throw new ArgumentException($"An item with the same value has already been added. Value: {value}", nameof(value));
    }

    public void Remove(TKey key)
    {
        // The removed value is the key to the opposite entry; an absent key changes nothing.
        if (_byKeys.Remove(key, out var value))
            _byValues.Remove(value);
    }

    public void Remove(TUniqueValue value)
    {
        if (_byValues.Remove(value, out var key))
            _byKeys.Remove(key);
    }

    public void Clear()
    {
        _byKeys.Clear();
        _byValues.Clear();
    }

    /// <summary>
    /// Both removals are needed for Add to succeed. With a-1 and b-2, pairing a with 2 leaves only
    /// a-2: 1 and b both disappear.
    /// </summary>
    private void Pair(TKey key, TUniqueValue value)
    {
        Remove(key);
        Remove(value);
        Add(key, value);
    }
}
