namespace Vortane.Infrastructure;

/// <inheritdoc/>
public interface IObjectCollection<TKey, TValue> : IReadOnlyObjectCollection<TKey, TValue>
{
    /// <summary>Setting raises no event; use <see cref="Add"/> for that.</summary>
    new TValue this[TKey key] { get; set; }

    /// <summary>Replaces what the key held before, without reporting that one as removed.</summary>
    void Add(TKey key, TValue value);

    void Remove(TKey key);
}
