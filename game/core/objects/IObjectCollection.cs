namespace Vortane.Infrastructure;

/// <inheritdoc/>
public interface IObjectCollection<TKey, TValue> : IReadOnlyObjectCollection<TKey, TValue>
{
    /// <summary>Setting tells nobody; use <see cref="Add"/> for that.</summary>
    new TValue this[TKey key] { get; set; }

    /// <summary>Takes the place of what the key held before, which is not told as removed.</summary>
    void Add(TKey key, TValue value);

    void Remove(TKey key);
}
