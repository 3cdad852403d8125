namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <summary>
/// Spawns the bots of its waves, at most one a frame and never more at a time than allowed. It waits for the end of
/// each wave, and at last until all have fallen.
/// </summary>
public sealed class BotSpawner(
    IBotWaveSource waveSource, IBotSpawnFacade botSpawnFacade, ISpawnPositionProvider spawnPositionProvider,
    IPositionProvider? homePositionProvider = null) : IDisposable
{
    /// <summary>Seconds for which a fallen bot stays.</summary>
    private const double BodyTime = 10;

    /// <summary>Seconds between two attempts to find a place.</summary>
    private const double RetryTime = 0.3;

    /// <summary>Frames between two checks of which bots have fallen.</summary>
    private const int BatchPause = 10;

    /// <summary>Of all waves.</summary>
    private readonly BotsInWave _spawnedBots = new();
    private readonly CancellationTokenSource _lifetimeCts = new();
    private CancellationTokenSource? _spawnCts;

    public bool IsActive { get; private set; }

    /// <summary>Completed when it is not running.</summary>
    public Task Task => IsActive ? Wait.Until(() => !IsActive).AsTask() : Task.CompletedTask;

    /// <returns>Ends with the last bot, or when the spawner is stopped.</returns>
    public Task StartSpawn()
    {
        if (IsActive)
            throw new InvalidOperationException("Can't start new routine while the current one is active!");
        _spawnCts = new();
        return RunAsync(_spawnCts.Token);
    }

    /// <returns>Ends when its fallen bots have been removed too.</returns>
    public Task WaitUntilRemoved() => Wait.Until(() => _spawnedBots.IsWaveRemoved).AsTask();

    public Task StopSpawn()
    {
        Cancellation.End(ref _spawnCts);
        return Task;
    }

    /// <summary>Also removes all its bots.</summary>
    public Task CancelSpawn()
    {
        UnspawnBots();
        return StopSpawn();
    }

    public void Dispose()
    {
        _lifetimeCts.Cancel();
        _lifetimeCts.Dispose();
        CancelSpawn().Forget();
        spawnPositionProvider.Reset();
    }

    private async Task RunAsync(CancellationToken token)
    {
        IsActive = true;
        try
        {
            await SpawnWavesAsync(token).OrCancelled();
        }
        finally
        {
            if (waveSource.AutoUnspawnBots)
                UnspawnBots();
            waveSource.Reset();
            IsActive = false;
        }
    }

    private async Task SpawnWavesAsync(CancellationToken token)
    {
        if (waveSource.StartupDelay > TimeSpan.Zero)
            await Wait.Seconds(waveSource.StartupDelay.TotalSeconds, token);
        while (waveSource.MoveNext())
        {
            var wave = waveSource.Current;
            spawnPositionProvider.Reset();
            await SpawnWaveAsync(wave.BotConfigs, token);
            await WaitWaveEnd(wave, token);
            if (wave.Delay > TimeSpan.Zero)
                await Wait.Seconds(wave.Delay.TotalSeconds, token);
        }

        await WaitUntilKilled(token);
    }

    private async Task SpawnWaveAsync(IReadOnlyList<UnitConfig> botConfigs, CancellationToken token)
    {
        // An endless spawner may have no bots at all; without this wait it would block the game.
        if (botConfigs.Count == 0)
            await Wait.NextFrame(token);
        for (var spawned = 0; spawned < botConfigs.Count;)
        {
            var room = waveSource.MaxUnitsAtTheMoment - _spawnedBots.AliveBotsCount;
            for (var batch = Math.Min(room, botConfigs.Count - spawned); batch > 0; batch--)
            {
                await SpawnBotAsync(botConfigs[spawned++], token);
                await Wait.NextFrame(token);
            }

            await Wait.Frames(BatchPause, token);
        }
    }

    private async Task SpawnBotAsync(UnitConfig botConfig, CancellationToken token)
    {
        Vector3 position, home;
        while (!spawnPositionProvider.TryGetPosition(out position, out home))
            await Wait.Seconds(RetryTime, token);
        var bot = botSpawnFacade.SpawnEnemyBot(botConfig, position, homePositionProvider ?? new StaticPositionProvider(home), botLevel: 0);
        bot.UnitNetworkState.Died += OnBotDied;
        _spawnedBots.Add(bot);
    }

    private async Task WaitWaveEnd(BotWave wave, CancellationToken token)
    {
        if ((wave.WaveEndCondition & WaveEndCondition.WaitTime) != 0 && wave.WaveEndTime > TimeSpan.Zero)
            await Wait.Seconds(wave.WaveEndTime.TotalSeconds, token);
        if ((wave.WaveEndCondition & WaveEndCondition.KillAll) != 0)
            await WaitUntilKilled(token);
    }

    private ValueTask WaitUntilKilled(CancellationToken token) => Wait.Until(() => _spawnedBots.IsWaveKilled, token);

    private void OnBotDied(UnitNetworkState state)
    {
        if (state.IsInLastPhase)
            RemoveBody(state.UnitNetwork, _lifetimeCts.Token).Forget();
    }

    private async Task RemoveBody(UnitNetwork bot, CancellationToken token)
    {
        if (!await Wait.Seconds(BodyTime, token).OrCancelled() && bot.Exists() && bot.IsDestroyedOrDead)
            Destroy(bot);
    }

    private void UnspawnBots()
    {
        foreach (var bot in _spawnedBots.Bots)
        {
            if (bot.Exists())
                Destroy(bot);
        }

        _spawnedBots.Clear();
    }

    private void Destroy(UnitNetwork bot)
    {
        bot.UnitNetworkState.Died -= OnBotDied;
        botSpawnFacade.DestroyBot(bot);
    }
}
