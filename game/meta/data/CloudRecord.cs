namespace Vortane.Meta.Features.Common.Service;

/// <summary>
/// The record of one feature for the signed-in player, under its key. Derived classes give it a name and define its
/// content.
/// </summary>
public abstract class CloudRecord<T>(IOnlineData data, string key)
{
    /// <summary>Null if it was never written.</summary>
    public Task<T?> LoadAsync() => data.LoadOrSetAsideAsync<T>(key);

    public Task SaveAsync(T value) => data.SaveAsync(key, value);
}
