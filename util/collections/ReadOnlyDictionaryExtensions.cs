/*
 * Treats null like an empty dictionary; after false, the compiler knows it isn't null.
 */
namespace Corestone.Runtime;

public static class ReadOnlyDictionaryExtensions
{
    public static bool IsNullOrEmpty<TKey, TValue>([NotNullWhen(false)] this IReadOnlyDictionary<TKey, TValue>? dictionary) =>
        dictionary is null || dictionary.Count == 0;
}
