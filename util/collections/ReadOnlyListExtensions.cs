using Engine;

namespace Corestone.Runtime;

public static class ReadOnlyListExtensions
{
    public static bool HasIndex<T>(this IReadOnlyList<T> list, int index) => index >= 0 && index < list.Count;

    public static bool TryGet<T>(this IReadOnlyList<T> list, int index, [MaybeNullWhen(false)] out T element)
    {
        var hasIndex = list.HasIndex(index);
        element = hasIndex ? list[index] : default;
        return hasIndex;
    }

    /// <summary>The element, or the type's default for an index outside the list.</summary>
    public static T? GetSafe<T>(this IReadOnlyList<T> list, int index) => list.HasIndex(index) ? list[index] : default;

    /// <summary>The element at the nearest valid index; the type's default if the list is empty.</summary>
    public static T? GetClamped<T>(this IReadOnlyList<T> list, int index) =>
        list.Count == 0 ? default : list[Math.Clamp(index, 0, list.Count - 1)];

    /// <summary>
    /// Finds the element whose key is nearest to the given one; of two equally near ones, the first. If there is only
    /// one element, its key is not read. Returns false only for an empty list.
    /// </summary>
    public static bool TryGetNearest<T>(this IReadOnlyList<T> list, int key, Func<T, int> getKey, [MaybeNullWhen(false)] out T item) =>
        FindNearest(list, key, getKey, out item);

    /// <inheritdoc cref="TryGetNearest{T}(IReadOnlyList{T}, int, Func{T, int}, out T)"/>
    public static bool TryGetNearest<T>(this IReadOnlyList<T> list, float key, Func<T, float> getKey, [MaybeNullWhen(false)] out T item) =>
        FindNearest(list, key, getKey, out item);

    /// <summary>A random element; the type's default if the list is null or empty.</summary>
    public static T? GetRandom<T>(this IReadOnlyList<T>? list) =>
        list is null || list.Count == 0 ? default : list[World.Current.Random.Range(0, list.Count)];

    /// <summary>
    /// Returns random elements from different positions, at most this many. They are drawn again each time the result
    /// is enumerated.
    /// </summary>
    public static IEnumerable<T> GetRandom<T>(this IReadOnlyList<T>? list, int count)
    {
        if (list is null || count <= 0)
            yield break;
        var left = new List<T>(list);
        for (var i = 0; i < count && left.Count > 0; i++)
        {
            var index = World.Current.Random.Range(0, left.Count);
            yield return left[index];
            left.RemoveAt(index);
        }
    }

    private static bool FindNearest<T, TKey>(IReadOnlyList<T> list, TKey key, Func<T, TKey> getKey, [MaybeNullWhen(false)] out T item)
        where TKey : INumber<TKey>
    {
        if (!list.TryGet(0, out item))
            return false;
        if (list.Count == 1)
            return true;

        // Compared as doubles, because the distance between two integers may be too large for an integer.
        var wanted = double.CreateChecked(key);
        var nearest = double.PositiveInfinity;
        for (var i = 0; i < list.Count; i++)
        {
            var distance = Math.Abs(wanted - double.CreateChecked(getKey(list[i])));
            if (distance < nearest)
                (item, nearest) = (list[i], distance);
        }

        return true;
    }
}
