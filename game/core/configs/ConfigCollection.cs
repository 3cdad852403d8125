/*
 * Presents the configs of one type as a collection keyed by id. The repository is asked once, at
 * construction, and lookups, count and enumeration all read that dictionary.
 */
using System.Collections;

namespace Vortane.Infrastructure;

/// <inheritdoc/>
public sealed class ConfigCollection<TConfig>(IConfigRepository configRepository) : IConfigCollection<TConfig> where TConfig : IConfig
{
    private readonly IReadOnlyDictionary<string, TConfig> _configs = configRepository.GetByType<TConfig>();

    public int Count => _configs.Count;

    /// <summary>
    /// Throws for an unknown id; TryGet returns false instead.
    /// </summary>
    public TConfig this[string id] => _configs[id];

    public bool Contains(string id) => _configs.ContainsKey(id);

    public bool TryGet(string id, [MaybeNullWhen(false)] out TConfig config) => _configs.TryGetValue(id, out config);

    public IEnumerator<TConfig> GetEnumerator() => _configs.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
