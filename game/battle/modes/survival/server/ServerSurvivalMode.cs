/*
 * Runs the battle as a race of three tasks: the loop over the waves, the wait for the death of all
 * players and the wait for their disconnection. The first to finish decides the result, and the
 * other two are cancelled. The loop creates a process for each wave, waits until it ends, and then
 * clears the field and restores the players for the next one. One proxy carries the boss's spawn
 * requests through all waves; it is registered in the constructor and unregistered in Dispose.
 */
namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>Plays a mission's waves one after the other, until all are beaten, all heroes have fallen, or all have gone.</summary>
public sealed class ServerSurvivalMode : ServerBattleMode<SurvivalModeGlobalConfig, SurvivalModeConfig, SurvivalModeState>
{
    private readonly SurvivalWaveProcessFactory _waveProcessFactory;
    private readonly IReanimationService _reanimationService;
    private readonly SurvivalModePlayersWatcher _playersWatcher;
    private readonly BotProgressionService _botProgressionService;
    private readonly BattlePointsService _battlePointsService;
    private readonly ServerKillService _killService;
    private readonly ImpactSpawnAffectSpawnerMediator _impactSpawnerMediator;
    private readonly SurvivalModeStateLootObserver _lootObserver;
    /// <summary>
    /// Shared by all waves: the mediator knows only this one, and each wave process receives it in
    /// turn.
    /// </summary>
    private readonly SurvivalModeBossImpactSpawnProxy _bossSpawnProxy = new();

    public ServerSurvivalMode(
        SurvivalModeGlobalConfig globalConfig, SurvivalModeConfig config, SurvivalModeState state, SurvivalWaveProcessFactory waveProcessFactory,
        SurvivalModePlayersWatcher playersWatcher, IReanimationService reanimationService, BotProgressionService botProgressionService,
        BattlePointsService battlePointsService, ServerKillService killService, SimulationTime simulationTime,
        ImpactSpawnAffectSpawnerMediator impactSpawnerMediator, SurvivalModeStateLootObserver lootObserver)
        : base(globalConfig, config, state, simulationTime)
    {
        _waveProcessFactory = waveProcessFactory;
        _playersWatcher = playersWatcher;
        _reanimationService = reanimationService;
        _botProgressionService = botProgressionService;
        _battlePointsService = battlePointsService;
        _killService = killService;
        _impactSpawnerMediator = impactSpawnerMediator;
        _lootObserver = lootObserver;
        _impactSpawnerMediator.RegisterSpawner(typeof(SurvivalModeBossImpactAffectSpawnConfig), _bossSpawnProxy);
    }

    public override void Initialize()
    {
        base.Initialize();
        _botProgressionService.Pattern = Config.EnemyProgressionConfig;
        _lootObserver.SetObservable(State);
    }

    public override void Dispose()
    {
        _impactSpawnerMediator.UnregisterSpawner(typeof(SurvivalModeBossImpactAffectSpawnConfig));
        _lootObserver.Dispose();
        base.Dispose();
    }

    protected override async Task<BattleModeResult> RunBattleModeInternalAsync(CancellationToken cancellationToken)
    {
        // Gives the matchmaking timer time to fade out on the screens; the race and the first wave
        // start only afterwards.
        await Wait.Seconds(GlobalConfig.MatchmakingTimerFadeDuration, cancellationToken);
        // Cancelling the battle from outside also stops all three tasks, while cancelling the race
        // leaves the outer token untouched.
        using var race = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        try
        {
            // The order must match the tasks below, because the index of the first finished one
            // picks the result: 0, the wave loop, means a win, 1 a fail and 2 that all have left.
            BattleModeResult[] results = [BattleModeResult.Win, BattleModeResult.Fail, BattleModeResult.Leaved];
            return results[await Wait.First(
                ProcessLogicAsync(race.Token), _playersWatcher.AllPlayersDiedAwaiting(race.Token), _playersWatcher.AllPlayersDisconnectedAwaiting(race.Token))];
        }
        finally
        {
            // Without this the wave loop would go on spawning enemies after the players have lost
            // or left.
            race.Cancel();
        }
    }

    private async Task ProcessLogicAsync(CancellationToken cancellationToken)
    {
        // With no waves in the config the loop ends at once, which counts as a win.
        for (var i = 0; i < Config.Waves.Count; i++)
        {
            World.Log.Info($"Starting '{Config.Name}' wave '{i}'");
            // The wave process is disposed before the cleanup below, and before the next one is
            // created on the same proxy.
            using (var wave = _waveProcessFactory.Create(i, GlobalConfig, Config.Waves[i], _bossSpawnProxy))
            {
                // Set before the wave runs, so that the bots' progression belongs to this wave and
                // not to the last.
                _botProgressionService.ExecutePatternOfWave(i);
                await wave.RunAsync(cancellationToken);
            }

            // These steps follow every beaten wave, the last one included. If the race is lost
            // during a wave, the cancelled wait skips them, so that wave gives no points.
            _killService.KillEnemies();
            _battlePointsService.AddBattlePointsToAllPlayers(i, Config.WaveCompletionBattlePoints);
            _reanimationService.SelfReanimateAllPlayers();
        }
    }
}
