namespace Vortane.Meta.Features.Common.Service;

/// <summary>What one feature keeps of the signed-in player, under its key. Who derives from it gives it a name and says what it holds.</summary>
public abstract class CloudRecord<T>(IOnlineData data, string key)
{
    /// <summary>Nothing where it was never written.</summary>
    public Task<T?> LoadAsync() => data.LoadOrSetAsideAsync<T>(key);

    public Task SaveAsync(T value) => data.SaveAsync(key, value);
}
