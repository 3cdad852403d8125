/*
 * Turns the events of the battle and its waves into fades and numbers on the panel's widgets.
 * Initialize subscribes first and then passes a state that already exists through the same
 * handlers, so a late start leads to the same picture as an early one. Mode events drive the
 * matchmaking timer, and wave events lead on from it to the wave timer, the progress and the
 * message of a beaten wave. The end or the cancelling of the battle fades out all three stages. It
 * keeps no copy of the state, so handlers look up the wave's config by its index each time.
 */
namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>Keeps the survival panel up to date. It can start at any moment, because it reads the state first.</summary>
public sealed class SurvivalPanelController(
    SurvivalModeGlobalConfig modeGlobalConfig, SurvivalModeConfig modeConfig, SurvivalModeState modeState, UISurvivalModePanel modePanel) : IDisposable
{
    private readonly Subscriptions _subscriptions = new();

    private UISurvivalMatchmakingTimer MatchmakingTimer => modePanel.MatchmakingTimer;

    private UISurvivalWaveTimer WaveTimer => modePanel.WaveTimer;

    private UISurvivalWaveProgress WaveProgress => modePanel.WaveProgress;

    /// <summary>A host never waits: its countdown begins with its own hero.</summary>
    private bool IsWaitingForPlayers => modeState is { Status: BattleModeStatus.None, IsServer: false };

    public void Initialize()
    {
        // The lambdas below capture these two locals, so each handler is removed from the same
        // object that it was added to.
        var (mode, wave) = (modeState, modeState.Wave);
        _subscriptions.Add<Action<BattleModeState>>(OnModeInitialized, on => mode.Initialized += on, off => mode.Initialized -= off);
        _subscriptions.Add<Action<BattleModeState, float>>(OnMatchmakingStarted, on => mode.MatchmakingStarted += on, off => mode.MatchmakingStarted -= off);
        _subscriptions.Add<Action<BattleModeState, float, float>>(
            OnMatchmakingRemainTimeChanged, on => mode.MatchmakingRemainTimeChanged += on, off => mode.MatchmakingRemainTimeChanged -= off);
        _subscriptions.Add<Action<BattleModeState, BattleModeResult, TimeSpan>>((_, _, _) => HideStages(), on => mode.Completed += on, off => mode.Completed -= off);
        _subscriptions.Add<Action<BattleModeState>>(_ => HideStages(), on => mode.Cancelled += on, off => mode.Cancelled -= off);

        _subscriptions.Add<Action<SurvivalWaveState>>(OnWaveInitialized, on => wave.Initialized += on, off => wave.Initialized -= off);
        _subscriptions.Add<Action<SurvivalWaveState, int, string[], float>>(OnPreparationStarted, on => wave.PreparationStarted += on, off => wave.PreparationStarted -= off);
        _subscriptions.Add<Action<SurvivalWaveState, float, float>>(
            (_, old, now) => OnPreparationRemainTimeChanged(old, now), on => wave.PreparationRemainTimeChanged += on, off => wave.PreparationRemainTimeChanged -= off);
        _subscriptions.Add<Action<SurvivalWaveState>>(OnSpawningStarted, on => wave.SpawningStarted += on, off => wave.SpawningStarted -= off);
        _subscriptions.Add<Action<SurvivalWaveState, int, int>>(OnDeadUnitsCountChanged, on => wave.DeadUnitsCountChanged += on, off => wave.DeadUnitsCountChanged -= off);
        _subscriptions.Add<Action<SurvivalWaveState>>(OnDestroyed, on => wave.Destroyed += on, off => wave.Destroyed -= off);

        // An Initialized event raised before the subscription is not seen here, so its handler is
        // called directly. The mode comes before the wave, because OnWaveInitialized decides last
        // whether the matchmaking timer stays visible.
        if (mode.IsInitialized)
            OnModeInitialized(mode);
        if (wave.IsInitialized)
            OnWaveInitialized(wave);
    }

    public void Dispose() => _subscriptions.Dispose();

    /// <summary>Of a boss wave only the boss is counted, not its helpers.</summary>
    private static int GetTotalWaveUnitsCount(SurvivalWaveConfig wave) =>
        wave.IsBoss ? 1 : wave.Subwaves.Sum(subwave => subwave.SpawnableGroups.Sum(group => Math.Max(group.Count, 0)));

    private void OnModeInitialized(BattleModeState state)
    {
        modePanel.SceneObject.Active = true;
        // A client that joins later gets no event for the start.
        ShowWavesCount();
        // In a running battle no case applies, and the choice of the stage is left to
        // OnWaveInitialized. The same holds for a host before its countdown.
        if (state.Status == BattleModeStatus.Matchmaking)
            OnMatchmakingStarted(state, state.MatchmakingRemainTime);
        else if (state.IsOver)
            HideStages();
        else if (IsWaitingForPlayers)
            ShowWaiting();
    }

    /// <summary>
    /// The timer stays in this form, without its bar, until OnMatchmakingStarted calls
    /// SetWaiting(false).
    /// </summary>
    private void ShowWaiting()
    {
        MatchmakingTimer.SetWaiting(true);
        SetMatchmakingTimerActive(true);
    }

    private void OnMatchmakingStarted(BattleModeState state, float remainTime)
    {
        MatchmakingTimer.SetWaiting(false);
        // The bar's full length depends on whether this instance is the host, while the time left
        // is read from the state. A client that joins halfway therefore sees a partly used bar.
        MatchmakingTimer.SetMaxTime(modeGlobalConfig.MatchmakingDuration.GetDuration(isSingleplayer: state.World.Network.IsHost)).SetCurrentTime(state.MatchmakingRemainTime);
        SetMatchmakingTimerActive(true);
        ShowWavesCount();
    }

    private void OnMatchmakingRemainTimeChanged(BattleModeState state, float old, float now)
    {
        MatchmakingTimer.SetCurrentTime(now);
        // It has to be hidden when its last whole second is over, or it would show 0 while nothing begins yet.
        var end = 1 + modeGlobalConfig.MatchmakingTimerFadeDuration;
        // Comparing both values starts the fade only on the step that crosses the limit downwards,
        // not on each later one. With a fade of 0.5 seconds the limit is 1.5: a step from 1.6 to
        // 1.4 starts it, one from 1.4 to 1.3 does not.
        if (old > end && now <= end)
            SetMatchmakingTimerActive(false);
    }

    private void OnWaveInitialized(SurvivalWaveState wave)
    {
        // The wave state may be initialized while players are still awaited or the countdown runs,
        // so the timer must stay visible in those two cases.
        SetMatchmakingTimerActive(modeState.Status == BattleModeStatus.Matchmaking || IsWaitingForPlayers);
        modePanel.KillRemainingEnemies.Hide();
        // A player who joins after the end sees only the result.
        var config = modeState.IsOver ? null : Find(wave.Index);
        if (config is not null)
        {
            // Sets the numbers before the fades below, so that a player who joins in the middle of
            // a wave doesn't see old ones.
            WaveTimer.SetWave(wave.Index, config.IsBoss).SetMaxTime(config.PreparationDuration).SetCurrentTime(wave.PreparationRemainTime);
            ShowProgress(wave, config);
        }

        // The status can match at most one of these two lines, so the timer and the progress are
        // not both faded in. Without a config, after the end or for an index outside the list,
        // both are faded out.
        SetWaveTimerActive(config is not null && wave.Status == SurvivalWaveStatus.Preparation);
        SetWaveProgressActive(config is not null && wave.Status == SurvivalWaveStatus.Spawning);
    }

    private void OnPreparationStarted(SurvivalWaveState wave, int index, string[] spawnerIds, float preparationDuration)
    {
        if (Find(index) is not { } config)
            return;
        // The time has to be set before the fade: while the timer is invisible it jumps to the new
        // value, but once visible it would glide there from the last wave's value if the
        // difference is small.
        WaveTimer.SetWave(index, config.IsBoss).SetMaxTime(config.PreparationDuration).SetCurrentTime(preparationDuration);
        // The wave timer appears after the matchmaking timer has gone. Only the fades wait for
        // each other: both calls are made at once and immediately replace any running fade of
        // their widgets.
        modePanel.World.Tweens.Sequence().Append(SetMatchmakingTimerActive(false)).Append(SetWaveTimerActive(true));
    }

    private void OnPreparationRemainTimeChanged(float old, float now)
    {
        WaveTimer.SetCurrentTime(now);
        // It shows rounded seconds, and is hidden before it would show 0.
        var end = 0.5f + modeGlobalConfig.PreparationTimerFadeDuration;
        // Half a second is the smallest value that the wave timer still rounds up to 1. With a
        // fade of 0.3 seconds the limit is 0.8, so a step from 0.9 to 0.7 starts the fade, and it
        // ends at about 0.5.
        if (old > end && now <= end)
            SetWaveTimerActive(false);
    }

    private void OnSpawningStarted(SurvivalWaveState wave)
    {
        if (Find(wave.Index) is not { } config)
            return;
        // The counts are written before the fade in, so the last wave's numbers don't appear
        // again.
        ShowProgress(wave, config);
        modePanel.World.Tweens.Sequence().Append(SetWaveTimerActive(false)).Append(SetWaveProgressActive(true));
    }

    private void OnDeadUnitsCountChanged(SurvivalWaveState wave, int old, int now)
    {
        WaveProgress.SetDeadUnitsCount(now);
        // The total of a boss wave is 1, so a count of 1 already fills the bar although the boss's
        // helpers may still fight. The hint tells players why the wave goes on.
        if (now == 1 && Find(wave.Index) is { IsBoss: true })
            modePanel.KillRemainingEnemies.Show(modeGlobalConfig.KillRemainingEnemiesFadeDuration, modeGlobalConfig.KillRemainingEnemiesHintDuration);
    }

    private void OnDestroyed(SurvivalWaveState wave)
    {
        SetWaveProgressActive(false);
        // The last helper may fall while the hint is still shown, so it is cut off without a fade.
        modePanel.KillRemainingEnemies.Hide();
        modePanel.WaveDestroyedNotification.Notify(
            wave.Index, modeGlobalConfig.WaveDestroyedNotificationFadeDuration, modeGlobalConfig.WaveDestroyedNotificationDuration);
    }

    /// <summary>
    /// Gives null for an index outside the list, and callers must then leave out whatever needs the
    /// config.
    /// </summary>
    private SurvivalWaveConfig? Find(int wave) => wave >= 0 && wave < modeConfig.Waves.Count ? modeConfig.Waves[wave] : null;

    private void ShowWavesCount()
    {
        WaveProgress.SetTotalWaves(modeConfig.Waves.Count);
        WaveTimer.SetTotalWaves(modeConfig.Waves.Count);
    }

    /// <summary>
    /// The total comes from the config but the dead count from the state, so a player who joins
    /// after 4 of 10 units have fallen starts at 4/10.
    /// </summary>
    private void ShowProgress(SurvivalWaveState wave, SurvivalWaveConfig config) =>
        WaveProgress.SetCurrentWave(wave.Index).SetTotalUnitsCount(GetTotalWaveUnitsCount(config)).SetDeadUnitsCount(wave.DeadUnitsCount);

    /// <summary>
    /// The hint and the notification are left out, because their own sequences fade them out again.
    /// </summary>
    private void HideStages()
    {
        SetMatchmakingTimerActive(false);
        SetWaveTimerActive(false);
        SetWaveProgressActive(false);
    }

    private Tween SetMatchmakingTimerActive(bool isActive) => MatchmakingTimer.SetActive(isActive, modeGlobalConfig.MatchmakingTimerFadeDuration);

    private Tween SetWaveTimerActive(bool isActive) => WaveTimer.SetActive(isActive, modeGlobalConfig.PreparationTimerFadeDuration);

    private Tween SetWaveProgressActive(bool isActive) => WaveProgress.SetActive(isActive, modeGlobalConfig.WaveProgressFadeDuration);
}
