/*
 * Finds gates by identifier through a dictionary that is built at the first lookup and then kept.
 * Normalise walks the same array and rejects duplicates.
 */
namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>The gates of a scene. Two must not share an identifier.</summary>
public sealed class SurvivalWaveSpawnerCollection : SceneComponent, INormalised
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private SurvivalWaveSpawner[] _spawners = null!;

    private Dictionary<string, SurvivalWaveSpawner>? _spawnersMap;

    public IReadOnlyList<SurvivalWaveSpawner> Spawners => _spawners;

    public bool TryGetSpawnerById(string id, [NotNullWhen(true)] out SurvivalWaveSpawner? spawner)
    {
        // ToDictionary throws on a repeated key, so identifiers must be unique by the first
        // lookup.
        _spawnersMap ??= _spawners.ToDictionary(one => one.Id);
        return _spawnersMap.TryGetValue(id, out spawner);
    }

    void INormalised.Normalise(string address)
    {
        var known = new HashSet<string>();
        for (var i = 0; i < _spawners.Length; i++)
        {
            // For the identifiers a, b, a the error names index 2, the second use.
            if (!known.Add(_spawners[i].Id))
                throw new InvalidOperationException($"Found spawner duplicate with Id '{_spawners[i].Id}' at index '{i}'");
        }
    }
}
