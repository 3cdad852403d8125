namespace Corestone.Runtime;

public static class DictionaryExtensions
{
    public static void Add<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, KeyValuePair<TKey, TValue> pair) =>
        dictionary.Add(pair.Key, pair.Value);

    /// <summary>Adds the pairs in order. It fails at a key that already exists; the pairs before it stay added.</summary>
    public static void AddRange<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, IEnumerable<KeyValuePair<TKey, TValue>> pairs)
    {
        foreach (var (key, value) in pairs)
            dictionary.Add(key, value);
    }
}
