using System.Text.Json;

namespace Vortane.Meta.Features.Common.Utils;

public static class CloudPlayerDataExtensions
{
    /// <summary>Reads the record under a key. Use an optional type if "never written" has to be recognised.</summary>
    /// <param name="onError">Provides a value after a failure.</param>
    /// <param name="onNotFound">Provides a value if there is no record; otherwise it is the type's default.</param>
    public static async Task<T?> LoadAsync<T>(this IOnlineData dataService, string key, Func<Exception, T?>? onError = null, Func<T?>? onNotFound = null)
    {
        try
        {
            var found = await dataService.Load(key);
            return found.TryGetValue(key, out var value) ? value.As<T>()
                : onNotFound is null ? default
                : onNotFound();
        }
        catch (Exception failure) when (onError is not null)
        {
            return onError(failure);
        }
    }

    /// <summary>
    /// Reads a record at the start of the game. A damaged one is set aside and counts as missing, so that the player
    /// can still use all the others.
    /// </summary>
    public static async Task<T?> LoadOrSetAsideAsync<T>(this IOnlineData dataService, string key)
    {
        try
        {
            return await dataService.LoadAsync<T>(key);
        }
        catch (JsonException failure)
        {
            World.Current.Log.Exception(failure, key);
            await dataService.SetAside(key);
            return default;
        }
    }

    public static async Task SaveAsync<T>(this IOnlineData dataService, string key, T value, Action<Exception>? onError = null)
    {
        try
        {
            await dataService.Save(new Dictionary<string, object?> { [key] = value });
        }
        catch (Exception failure) when (onError is not null)
        {
            onError(failure);
        }
    }
}
