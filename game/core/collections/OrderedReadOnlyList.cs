using System.Collections;

namespace Vortane;

/// <summary>A sorted copy of its items. Items with an equal order stay in their original sequence.</summary>
public sealed class OrderedReadOnlyList<T>(IEnumerable<T> items, bool descending = false) : IReadOnlyList<T>
    where T : IOrdered
{
    private readonly T[] _items = descending
        ? [.. items.OrderByDescending(item => item.Order)]
        : [.. items.OrderBy(item => item.Order)];

    public int Count => _items.Length;

    public T this[int index] => _items[index];

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)_items).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
