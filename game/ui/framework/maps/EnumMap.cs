namespace Vortane.Core.UI;

/// <summary>
/// A map that has an entry for each value of an enumeration. Content writes those that matter, in any order: the rest
/// is added, and of two entries for one key the first one counts.
/// </summary>
public abstract class EnumMap<TKey, TValue> : DataMap<TKey, TValue>, INormalised where TKey : struct, Enum
{
    /// <summary>The value of keys that content has left out.</summary>
    protected virtual TValue Missing => default!;

    void INormalised.Normalise(string address)
    {
        var missing = Enum.GetValues<TKey>().Where(key => !Data.Exists(entry => entry.Key.Equals(key))).Select(key => new KVP { Key = key, Value = Missing });
        Data = [.. Data.DistinctBy(entry => entry.Key).Concat(missing).OrderBy(entry => entry.Key)];
    }
}
