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

    /// <summary>The element, the first for an index below the list, the last for one beyond it; the default when there is none.</summary>
    public static T? GetClamped<T>(this IReadOnlyList<T> list, int index) =>
        list.Count == 0 ? default : list[Math.Clamp(index, 0, list.Count - 1)];

    /// <summary>
    /// The element whose key is nearest to the wanted one, the earlier of two equally near. A single element is
    /// taken without asking for its key. False only for an empty list.
    /// </summary>
    public static bool TryGetNearest<T>(this IReadOnlyList<T> list, int key, Func<T, int> getKey, [MaybeNullWhen(false)] out T item) =>
        FindNearest(list, key, getKey, out item);

    /// <inheritdoc cref="TryGetNearest{T}(IReadOnlyList{T}, int, Func{T, int}, out T)"/>
    public static bool TryGetNearest<T>(this IReadOnlyList<T> list, float key, Func<T, float> getKey, [MaybeNullWhen(false)] out T item) =>
        FindNearest(list, key, getKey, out item);

    /// <summary>Any element, each as likely as the others; the default for a missing or empty list.</summary>
    public static T? GetRandom<T>(this IReadOnlyList<T>? list) =>
        list is null || list.Count == 0 ? default : list[World.Current.Random.Range(0, list.Count)];

    /// <summary>Up to so many elements from different positions, drawn anew each time the result is walked.</summary>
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

        // As doubles, for the distance of two whole numbers may be too large for one.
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
