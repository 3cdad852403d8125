namespace Vortane.Infrastructure;

/// <summary>
/// The live objects of one kind in a battle, found by a key: the network identifier, or the collider that a query
/// has hit. The events come after the change.
/// </summary>
public interface IReadOnlyObjectCollection<TKey, TValue> : IEnumerable<TValue>
{
    event Action<TValue>? Added;
    event Action<TValue>? Removed;

    int Count { get; }

    IEnumerable<TKey> Keys { get; }

    IEnumerable<TValue> Values { get; }

    TValue this[TKey key] { get; }

    bool Contains(TKey key);

    bool TryGet(TKey key, [MaybeNullWhen(false)] out TValue value);

    TValue Get(TKey key);
}
