using System.Text.Json;

namespace Vortane.Infrastructure;

/// <summary>Stores records as JSON among the world's saved values, which are written to disk soon after a change.</summary>
public sealed class PreferencesLocalDataProvider(World world) : ILocalDataProvider
{
    public bool Contains(string key) => world.Saved.Has(key);

    /// <summary>An unreadable record is logged and read as null; it stays until the key is set again.</summary>
    public T? Get<T>(string key)
    {
        var text = world.Saved.GetText(key);
        try
        {
            return Json.Read<T>(text);
        }
        catch (JsonException failure)
        {
            world.Log.Error($"An exception occurred while trying to deserialize data '{text}'");
            world.Log.Exception(failure);
            return default;
        }
    }

    public void Set<T>(string key, T value) => world.Saved.Set(key, Json.Write(value));
}
