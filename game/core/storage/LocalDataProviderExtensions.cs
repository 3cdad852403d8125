namespace Vortane.Infrastructure;

public static class LocalDataProviderExtensions
{
    /// <summary>It may also return true with a null value, when the key is known to be empty.</summary>
    public static bool TryGet<T>(this ILocalDataProvider provider, string key, out T? value)
    {
        var contains = provider.Contains(key);
        value = contains ? provider.Get<T>(key) : default;
        return contains;
    }
}
