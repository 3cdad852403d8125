/*
 * Turns the entries listed in content into the dictionary that the base class keeps after the
 * first look-up. Later changes to Data don't reach a table that is already made.
 */
namespace Vortane.Common;

/// <inheritdoc/>
public class DataMap<TKey, TValue> : DataMapBase<TKey, TValue> where TKey : notnull
{
    [Authored] public List<KVP> Data = [];

    /// <summary>
    /// ToDictionary throws on a repeated key, so one duplicate entry makes look-ups of the other
    /// keys fail too.
    /// </summary>
    protected override IReadOnlyDictionary<TKey, TValue> CreateMapCache() => Data.ToDictionary(entry => entry.Key, entry => entry.Value);

    public struct KVP
    {
        [Authored] public TKey Key;
        [Authored] public TValue Value;
    }
}

/// <summary>A map whose key is a pair.</summary>
public class DataMap<TKey1, TKey2, TValue> : DataMapBase<(TKey1, TKey2), TValue>
{
    [Authored] public List<KVP> Data = [];

    /// <summary>
    /// Only the whole pair must be unique: (1, 2) and (1, 3) can stand side by side.
    /// </summary>
    protected override IReadOnlyDictionary<(TKey1, TKey2), TValue> CreateMapCache() =>
        Data.ToDictionary(entry => (entry.Key1, entry.Key2), entry => entry.Value);

    public struct KVP
    {
        [Authored] public TKey1 Key1;
        [Authored] public TKey2 Key2;
        [Authored] public TValue Value;
    }
}
