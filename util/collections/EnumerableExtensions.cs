namespace Corestone.Runtime;

/// <summary>
/// Operations on any sequence. Those that return a sequence read the original only while the result is enumerated, and
/// again each time.
/// </summary>
public static class EnumerableExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? sequence) => sequence is null || !sequence.Any();

    public static IEnumerable<T> EmptyIfNull<T>(this IEnumerable<T>? sequence) => sequence ?? [];

    /// <summary>
    /// Not an extension method, because the platform has one with the same name, and every call would be ambiguous.
    /// </summary>
    public static Dictionary<TKey, TValue> ToDictionary<TKey, TValue>(IEnumerable<KeyValuePair<TKey, TValue>> sequence) where TKey : notnull =>
        Enumerable.ToDictionary(sequence);

    public static void ForEach<T>(this IEnumerable<T> sequence, Action<T> action)
    {
        foreach (var element in sequence)
            action(element);
    }

    /// <summary>Leaves out the elements for which the predicate is true.</summary>
    public static IEnumerable<T> Except<T>(this IEnumerable<T> sequence, Func<T, bool> predicate)
    {
        foreach (var each in sequence)
        {
            if (!predicate(each))
                yield return each;
        }
    }

    /// <summary>Leaves out every element that equals the given one.</summary>
    public static IEnumerable<T> Except<T>(this IEnumerable<T> sequence, T element)
    {
        foreach (var each in sequence)
        {
            if (!Equals(each, element))
                yield return each;
        }
    }

    /// <summary>Leaves out only the first element that equals the given one.</summary>
    public static IEnumerable<T> ExceptOnce<T>(this IEnumerable<T> sequence, T element)
    {
        var isSkipped = false;
        foreach (var each in sequence)
        {
            if (!isSkipped && Equals(each, element))
                isSkipped = true;
            else
                yield return each;
        }
    }

    /// <summary>The position of the first element that equals the given one, or -1.</summary>
    public static int IndexOf<T>(this IEnumerable<T> sequence, T element) where T : IEquatable<T> =>
        sequence.IndexOf(each => each.Equals(element));

    /// <summary>The position of the first element for which the predicate is true, or -1.</summary>
    public static int IndexOf<T>(this IEnumerable<T> sequence, Func<T, bool> predicate)
    {
        var index = 0;
        foreach (var each in sequence)
        {
            if (predicate(each))
                return index;
            index++;
        }

        return -1;
    }

    /// <summary>The element after the first one that equals the given one. The last element is followed by the first.</summary>
    public static T CircularNextOf<T>(this IEnumerable<T> sequence, T element)
    {
        using var walk = sequence.GetEnumerator();
        if (!walk.MoveNext())
            throw new InvalidOperationException("Collection is empty");
        var first = walk.Current;
        do
        {
            if (Equals(element, walk.Current))
                return walk.MoveNext() ? walk.Current : first;
        }
        while (walk.MoveNext());
        throw new ArgumentException($"Collection doesn't contain element: {element}");
    }
}
