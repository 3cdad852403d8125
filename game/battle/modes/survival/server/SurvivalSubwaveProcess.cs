/*
 * Feeds the groups in order through the enemy spawner, at most one robot for each Tick, and
 * follows each robot to its final death. The wave process calls Tick from its frame loop and reads
 * IsCompleted and DeadShare, which rest on the deaths counted in OnEnemyDied.
 */
namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>Brings groups of robots one after the other and counts the beaten ones.</summary>
public sealed class SurvivalSubwaveProcess : ISurvivalTickable
{
    /// <summary>The groups that are not empty.</summary>
    private readonly SpawnableGroupData[] _spawnableGroups;
    private readonly IReadOnlyList<SurvivalWaveSpawner> _spawners;
    private readonly SurvivalEnemySpawner _enemySpawner;
    private SpawnedGroupData _spawnedData;

    public SurvivalSubwaveProcess(
        IReadOnlyList<SpawnableGroupData> spawnableGroups, IReadOnlyList<SurvivalWaveSpawner> spawners, SurvivalEnemySpawner enemySpawner)
    {
        // Tick compares the counter after a spawn, so a group of 0 would reach 1, never match and
        // never end.
        _spawnableGroups = [.. spawnableGroups.Where(group => group.Count > 0)];
        _spawners = spawners;
        _enemySpawner = enemySpawner;
        TotalUnitsCount = _spawnableGroups.Sum(group => group.Count);
    }

    public int TotalUnitsCount { get; }

    public int DeadUnitsCount { get; private set; }

    public bool IsCompleted => TotalUnitsCount == DeadUnitsCount;

    /// <summary>In per cent; 100 when there are no robots.</summary>
    public float DeadShare => TotalUnitsCount == 0 ? 100 : DeadUnitsCount * 100f / TotalUnitsCount;

    public void Tick()
    {
        if (_spawnedData.Index == _spawnableGroups.Length || _enemySpawner.SpawnLimitReached || _enemySpawner.SpawnEnemiesPerTickLimitReached)
            return;
        var group = _spawnableGroups[_spawnedData.Index];
        var unit = _enemySpawner.Spawn(_spawners.GetRandom()!.GetSpawnPoint(), group.Spawnable);
        unit.UnitNetworkState.Died += OnEnemyDied;
        // With groups of 2 and 3, the second spawn moves on to index 1 with the counter at 0; the
        // fifth makes the index 2, and Tick stops.
        if (++_spawnedData.SpawnCounter == group.Count)
            _spawnedData = new() { Index = _spawnedData.Index + 1 };
    }

    private void OnEnemyDied(UnitNetworkState state)
    {
        // A death before the last phase is not the end of the robot, so it stays subscribed and
        // uncounted.
        if (!state.IsInLastPhase)
            return;
        state.Died -= OnEnemyDied;
        DeadUnitsCount++;
    }

    /// <summary>Which group comes, and how many of it have come.</summary>
    private struct SpawnedGroupData
    {
        public int Index;
        public int SpawnCounter;
    }
}
