namespace Engine;

/// <summary>What features keep of the signed-in player, one value a key.</summary>
public interface IOnlineData
{
    /// <summary>The values of those keys that exist.</summary>
    Task<IReadOnlyDictionary<string, StoredJson>> Load(params IReadOnlyCollection<string> keys);

    /// <summary>All values or, after a failure, none. They are taken as they are at the call.</summary>
    Task Save(IReadOnlyDictionary<string, object?> values);

    /// <summary>Moves aside a value that can't be read. It is kept, for it may be possible to repair it.</summary>
    Task SetAside(string key);
}
