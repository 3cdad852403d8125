/*
 * Treats null like an empty collection and reads Count instead of enumerating.
 */
namespace Corestone.Runtime;

public static class CollectionExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyCollection<T>? collection) =>
        collection is null || collection.Count == 0;
}
