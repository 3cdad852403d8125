/*
 * Keeps authored pairs in an array and searches it from the start by the config's identifier, so
 * two config objects with equal identifiers count as the same key. The overloads that take a
 * config only pass on its identifier. ContainsConfig relies on TryGetValue, which stops at the
 * first match, whereas the indexer checks all pairs and throws on a second one.
 */
namespace Vortane.Infrastructure;

/// <summary>An asset that assigns a value to each config, such as the template that shows it.</summary>
public abstract class ScriptableConfigRepository<TConfig, TValue> : Asset where TConfig : ScriptableConfig
{
    [Authored] private KeyValue[] _keyValuePairs = [];

    public int Count => _keyValuePairs.Length;

    /// <summary>
    /// Evaluated anew at each enumeration, in the authored order.
    /// </summary>
    public IEnumerable<TConfig> Configs => _keyValuePairs.Select(pair => pair.Config);

    public IEnumerable<TValue> Values => _keyValuePairs.Select(pair => pair.Value);

    /// <summary>Fails unless exactly one pair has the config.</summary>
    public TValue this[string configId] => _keyValuePairs.Single(pair => pair.Config.Id == configId).Value;

    /// <inheritdoc cref="this[string]"/>
    public TValue this[TConfig config] => this[config.Id];

    public bool ContainsConfig(string configId) => TryGetValue(configId, out _);

    public bool ContainsConfig(TConfig config) => ContainsConfig(config.Id);

    public bool TryGetValue(string configId, [MaybeNullWhen(false)] out TValue value)
    {
        foreach (var pair in _keyValuePairs)
        {
            if (pair.Config.Id != configId)
                continue;
            value = pair.Value;
            return true;
        }

        value = default;
        return false;
    }

    public bool TryGetValue(TConfig config, [MaybeNullWhen(false)] out TValue value) => TryGetValue(config.Id, out value);

    public struct KeyValue
    {
        /// <summary>
        /// Has to be set, because the searches read its identifier.
        /// </summary>
        [Authored] public TConfig Config;
        [Authored] public TValue Value;
    }
}
