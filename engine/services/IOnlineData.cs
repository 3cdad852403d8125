namespace Engine;

/// <summary>The stored data of the signed-in player, with a value for each key.</summary>
public interface IOnlineData
{
    /// <summary>Loads the values of some keys. Keys without a value are missing in the result.</summary>
    Task<IReadOnlyDictionary<string, StoredJson>> Load(params IReadOnlyCollection<string> keys);

    /// <summary>Stores all values or, after an error, none. They are copied within the call.</summary>
    Task Save(IReadOnlyDictionary<string, object?> values);

    /// <summary>Removes a value that can't be read, but keeps a copy, because it may be possible to repair it.</summary>
    Task SetAside(string key);
}
