namespace Vortane.Core;

/// <summary>Waits for the start or the end of a wave. A later wave counts too.</summary>
public sealed class SurvivalWaveTutorialStep : BattleTutorialStep
{
    /// <summary>From 0.</summary>
    [Authored] private int _waveIndex;

    [Authored] private WaveEvent _waveEvent;

    /// <summary>Whether the wave may have begun or ended before the lesson.</summary>
    [Authored] private bool _checkOnStart;

    private SurvivalModeState _survivalModeState = null!;
    private bool _performed;

    public enum WaveEvent
    {
        Start = 0,
        Destroy = 1,
    }

    [Inject]
    public void ComponentConstructor(SurvivalModeState survivalModeState) => _survivalModeState = survivalModeState;

    protected override async Task Teach(CancellationToken token)
    {
        var wave = _survivalModeState.Wave;
        Subscriptions.Add<Action<SurvivalWaveState>>(CheckResult, on => wave.SpawningStarted += on, off => wave.SpawningStarted -= off);
        Subscriptions.Add<Action<SurvivalWaveState>>(CheckResult, on => wave.Destroyed += on, off => wave.Destroyed -= off);
        if (_checkOnStart)
            CheckResult(wave);
        await WaitUntilMainThread(() => _performed, token);
    }

    private void CheckResult(SurvivalWaveState wave)
    {
        if (wave.Index >= _waveIndex)
            _performed |= wave.Status == (_waveEvent == WaveEvent.Start ? SurvivalWaveStatus.Spawning : SurvivalWaveStatus.Destroyed);
    }
}
