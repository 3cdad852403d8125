/*
 * Plays the boss's part of a wave, driven by Tick. The boss comes on the first tick that the spawn
 * limits allow, and its requests for helpers arrive as events of the shared proxy. Each request
 * adds a SurvivalSubwaveProcess, which the following ticks move on until it is completed. Dispose
 * has to be called, because the proxy lives longer than this process and would otherwise keep
 * calling it.
 */
namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>Brings a wave's boss through a random gate, and the robots that it calls through the one nearest to where it points.</summary>
public sealed class SurvivalBossProcess : ISurvivalTickable, IDisposable
{
    private readonly UnitConfig _bossConfig;
    private readonly IReadOnlyList<SurvivalWaveSpawner> _spawners;
    private readonly SurvivalEnemySpawner _enemySpawner;
    private readonly SurvivalModeBossImpactSpawnProxy _bossSpawnProxy;
    private readonly List<SurvivalSubwaveProcess> _bossSummonProcesses = [];
    private bool _isBossSpawned;

    public SurvivalBossProcess(
        UnitConfig bossConfig, IReadOnlyList<SurvivalWaveSpawner> spawners, SurvivalEnemySpawner enemySpawner, SurvivalModeBossImpactSpawnProxy bossSpawnProxy)
    {
        _bossConfig = bossConfig;
        _spawners = spawners;
        _enemySpawner = enemySpawner;
        _bossSpawnProxy = bossSpawnProxy;
        _bossSpawnProxy.SpawnRequested += OnBossSpawnRequested;
    }

    public bool IsBossDead { get; private set; }

    /// <summary>The robots that it has called have to be beaten too.</summary>
    public bool IsCompleted => IsBossDead && _bossSummonProcesses.TrueForAll(process => process.IsCompleted);

    public void Tick()
    {
        SpawnBoss();
        TickSummon();
    }

    public void Dispose() => _bossSpawnProxy.SpawnRequested -= OnBossSpawnRequested;

    private void SpawnBoss()
    {
        // When a limit is reached the flag stays false, so the next tick tries again.
        if (_isBossSpawned || _enemySpawner.SpawnLimitReached || _enemySpawner.SpawnEnemiesPerTickLimitReached)
            return;
        var spawner = _spawners.GetRandom()!;
        var boss = _enemySpawner.Spawn(spawner.GetSpawnPoint(), _bossConfig);
        boss.UnitNetworkState.Died += OnBossDied;
        _isBossSpawned = true;
        boss.World.Log.Info($"Enemy '{_bossConfig.Id}' spawned on '{spawner.Id}' pos: {boss.Position}");
    }

    private void TickSummon()
    {
        foreach (var process in _bossSummonProcesses)
        {
            if (!process.IsCompleted)
                process.Tick();
        }
    }

    private void OnBossDied(UnitNetworkState state)
    {
        // Died is also raised at the end of an earlier phase. The handler then stays subscribed
        // and waits for the last one.
        if (!state.IsInLastPhase)
            return;
        state.Died -= OnBossDied;
        IsBossDead = true;
    }

    private void OnBossSpawnRequested(SurvivalModeBossImpactAffectSpawnConfig config, IImpactTarget impactTarget)
    {
        // A request after the boss's death is dropped, or it would add new robots to a wave that
        // may already count as completed.
        if (IsBossDead)
            return;
        var position = impactTarget.Position;
        // Squared distances give the same order without a square root: gates 3 and 5 away compare
        // as 9 and 25, and the first is taken.
        var nearest = _spawners.MinBy(spawner => Vector3.DistanceSquared(spawner.Transform.Position, position))!;
        _bossSummonProcesses.Add(new(config.Groups, [nearest], _enemySpawner));
    }
}
