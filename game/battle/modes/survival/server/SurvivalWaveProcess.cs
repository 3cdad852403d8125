/*
 * Runs a wave as three steps in a fixed order: preparation finds the spawners and builds the boss
 * and sub-waves, the fight ticks them frame by frame until IsFought, and then the end is reported.
 * The steps publish their progress through waveState. Boss and sub-waves get the same
 * enemySpawner, so they share its limits. RunAsync is meant for one call, because preparation adds
 * to lists that are never cleared. Dispose releases the boss process, if there is one.
 */
namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>One wave: the time before it, the fight, the notice at its end.</summary>
public sealed class SurvivalWaveProcess(
    int index, SurvivalModeGlobalConfig globalConfig, SurvivalWaveConfig config, SurvivalWaveState waveState, SurvivalWaveSpawnerCollection spawners,
    SurvivalEnemySpawner enemySpawner, SurvivalModeBossImpactSpawnProxy bossSpawnProxy) : IDisposable
{
    private readonly World _world = waveState.World;
    private readonly List<SurvivalWaveSpawner> _waveSpawners = [];
    private readonly List<SurvivalSubwaveProcess> _subwaves = [];
    private SurvivalBossProcess? _boss;

    /// <summary>
    /// A wave without a boss passes the first test, as null is not false; a boss wave also needs
    /// all its sub-waves beaten.
    /// </summary>
    private bool IsFought => _boss?.IsCompleted != false && _subwaves.TrueForAll(subwave => subwave.IsCompleted);

    public async Task RunAsync(CancellationToken cancellationToken)
    {
        await RunPreparationAsync(cancellationToken);
        await RunSpawningAsync(cancellationToken);
        await RunDestroyed(cancellationToken);
    }

    public void Dispose() => _boss?.Dispose();

    private async Task RunPreparationAsync(CancellationToken cancellationToken)
    {
        _world.Log.Info($"Wave '{index}' preparation started");
        FindSpawners();
        if (config.IsBoss)
        {
            var boss = config.Boss ?? throw new InvalidOperationException($"Wave '{index}' is a boss wave without a boss.");
            _boss = new(boss, _waveSpawners, enemySpawner, bossSpawnProxy);
        }

        foreach (var subwave in config.Subwaves)
            _subwaves.Add(new(subwave.SpawnableGroups, ChooseSpawners(subwave.SpawnersUsage), enemySpawner));
        enemySpawner.SpawnedEnemiesLimit = globalConfig.SpawnedEnemiesLimit;
        waveState.SetPreparation(index, [.. _waveSpawners.Select(spawner => spawner.Id)], config.PreparationDuration);
        await Wait.Seconds(globalConfig.MatchmakingTimerFadeDuration + globalConfig.PreparationTimerFadeDuration, cancellationToken);
        while (!waveState.PreparationRemainTime.Near(0))
        {
            waveState.UpdatePreparationRemainTime(waveState.PreparationRemainTime - _world.Clock.Delta);
            await Wait.NextFrame(cancellationToken);
        }
    }

    private void FindSpawners()
    {
        foreach (var id in config.Spawners)
        {
            if (spawners.TryGetSpawnerById(id, out var spawner))
                _waveSpawners.Add(spawner);
            else
                _world.Log.Warning($"Wave '{index}' is configured to use spawner '{id}' but that spawner is not available or not found");
        }

        if (_waveSpawners.Count == 0)
        {
            throw new InvalidOperationException(
                $"Wave '{index}' is configured to use spawners '{string.Join(", ", config.Spawners)}' but no spawner was found");
        }
    }

    private List<SurvivalWaveSpawner> ChooseSpawners(int usage)
    {
        // Shuffles a copy, so _waveSpawners keeps its order. With 4 spawners, a usage of 0 gives 1
        // and a usage of 9 gives 4; the clamp needs at least one spawner, which FindSpawners
        // ensures.
        var chosen = _waveSpawners.ToList();
        chosen.Shuffle();
        return chosen.GetRange(0, Math.Clamp(usage, 1, chosen.Count));
    }

    private async Task RunSpawningAsync(CancellationToken cancellationToken)
    {
        _world.Log.Info($"Wave '{index}' spawning started");
        waveState.SetSpawning();
        await Wait.Seconds(globalConfig.PreparationTimerFadeDuration + globalConfig.WaveProgressFadeDuration, cancellationToken);
        while (!IsFought)
        {
            // The count covers one frame; without the reset, the spawner would stay at its limit
            // per tick and no more sub-wave robots would come.
            enemySpawner.SpawnedEnemiesPerTickCount = 0;
            if (_boss is { IsCompleted: false })
                _boss.Tick();
            TickSubwaves();
            UpdateDeadUnitsCount();
            await Wait.NextFrame(cancellationToken);
        }

        // The last deaths can come between a frame's update and the loop's test, so the final
        // count is set once more.
        UpdateDeadUnitsCount();
    }

    private void TickSubwaves()
    {
        // Sub-waves can overlap: if the first has 10 robots and a ContinuationCompletion of 50,
        // the second may start at 5 deaths while the first goes on. Earlier ones tick first and so
        // get the first use of the limits.
        for (var i = 0; i < _subwaves.Count; i++)
        {
            if (!_subwaves[i].IsCompleted && CanTick(i))
                _subwaves[i].Tick();
        }
    }

    /// <summary>The next sub-wave comes when enough of the one before is beaten.</summary>
    private bool CanTick(int subwave) => subwave == 0 || _subwaves[subwave - 1].DeadShare >= config.Subwaves[subwave - 1].ContinuationCompletion;

    private void UpdateDeadUnitsCount()
    {
        var count = 0;
        // A boss wave reports 0 or 1 here, whatever its sub-waves have lost, though the wave still
        // waits for them.
        if (_boss is not null)
            count = _boss.IsBossDead ? 1 : 0;
        else
        {
            foreach (var subwave in _subwaves)
                count += subwave.DeadUnitsCount;
        }

        waveState.UpdateDeadUnitsCount(count);
    }

    /// <summary>Reports the end of the wave, and waits while clients show their notice.</summary>
    private async Task RunDestroyed(CancellationToken cancellationToken)
    {
        _world.Log.Info($"Wave '{index}' was destroyed");
        waveState.SetDestroyed();
        await Wait.Seconds(globalConfig.WaveDestroyedNotificationFadeDuration * 2 + globalConfig.WaveDestroyedNotificationDuration, cancellationToken);
    }
}
