namespace Corestone.Runtime;

/// <summary>Clones the elements of a sequence. This happens while the result is enumerated, and again each time.</summary>
public static class CloneableExtensions
{
    public static IEnumerable<T> Clone<T>(this IEnumerable<T> source) where T : ICloneable<T>
    {
        ArgumentNullException.ThrowIfNull(source);
        return source.Select(each => each.Clone());
    }

    public static IEnumerable<KeyValuePair<TKey, TValue>> Clone<TKey, TValue>(this IEnumerable<KeyValuePair<TKey, TValue>> source)
        where TValue : ICloneable<TValue>
    {
        ArgumentNullException.ThrowIfNull(source);
        return source.Select(pair => KeyValuePair.Create(pair.Key, pair.Value.Clone()));
    }
}
