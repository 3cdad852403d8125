namespace Corestone.Runtime;

/// <summary>
/// Pairs of keys and unique values, in which each finds the other. If both have the same type, the indexers are
/// ambiguous: use <see cref="TryGetKey"/> and <see cref="TryGetValue"/>.
/// </summary>
public interface IReadOnlyBipolarDictionary<TKey, TUniqueValue>
{
    TKey this[TUniqueValue key] { get; }

    TUniqueValue this[TKey key] { get; }

    int Count { get; }

    IEnumerable<TKey> Keys { get; }

    IEnumerable<TUniqueValue> Values { get; }

    bool ContainsKey(TKey key);

    bool ContainsValue(TUniqueValue key);

    bool TryGetKey(TUniqueValue value, [MaybeNullWhen(false)] out TKey key);

    bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TUniqueValue value);
}
