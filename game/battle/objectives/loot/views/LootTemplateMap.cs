namespace Vortane.Core;

/// <summary>A template for each member of an enumeration, or none.</summary>
public abstract class LootTemplateMap<TKey> : DataMap<TKey, SceneObject?>, INormalised where TKey : struct, Enum
{
    /// <summary>Adds the keys that content has left out, and keeps the first entry of duplicate ones.</summary>
    void INormalised.Normalise(string address) =>
        Data = [.. Enum.GetValues<TKey>().Select(key => Data.Find(entry => entry.Key.Equals(key)) with { Key = key }).OrderBy(entry => entry.Key)];
}
