namespace Vortane.Infrastructure;

public static class LocalDataProviderExtensions
{
    /// <summary>True also gives nothing where a key is known to hold nothing.</summary>
    public static bool TryGet<T>(this ILocalDataProvider provider, string key, out T? value)
    {
        var contains = provider.Contains(key);
        value = contains ? provider.Get<T>(key) : default;
        return contains;
    }
}
