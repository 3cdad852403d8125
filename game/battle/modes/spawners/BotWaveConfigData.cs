/*
 * Describes one wave as authored: its bots by difficulty, its repeats, what ends it and the pause
 * after it. BotWaveEnumerator turns it into a BotWave for each run, and BotSpawnerConfig clones it
 * when a wave is copied.
 */
namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>One wave of such a spawner.</summary>
public sealed class BotWaveConfigData : ICloneable<BotWaveConfigData>
{
    [Authored] private float _delay;
    [Authored] private int _waveEndTime;
    [Authored] private BotWaveDdaLevelConfigData[] _ddaSetups = [];

    public BotWaveConfigData(
        float delay, int repeatsCount, WaveEndCondition waveEndCondition, int waveEndTime, IEnumerable<BotWaveDdaLevelConfigData> botWavePerDdaLevels)
    {
        _delay = delay;
        RepeatsCount = repeatsCount;
        WaveEndCondition = waveEndCondition;
        _waveEndTime = waveEndTime;
        // The levels are cloned, so that a copied wave does not share them with its source; the
        // UnitConfig entries stay shared.
        _ddaSetups = [.. botWavePerDdaLevels.Select(level => level.Clone())];
    }

    private BotWaveConfigData() { }

    /// <summary>The pause before the next wave.</summary>
    public TimeSpan Delay => _delay.ToTimeSpan();

    /// <summary>0 and 1 both mean once.</summary>
    [field: Authored] public int RepeatsCount { get; private set; }

    [field: Authored] public WaveEndCondition WaveEndCondition { get; private set; } = WaveEndCondition.KillAll;

    /// <summary>
    /// Tests the flag, not equality, so KillAll and WaitTime together, 3, count too.
    /// </summary>
    public bool IsWaveEndWaiting => (WaveEndCondition & WaveEndCondition.WaitTime) != 0;

    /// <summary>
    /// Without the flag the value means no time limit; BotSpawner tests the flag before it waits.
    /// </summary>
    public TimeSpan WaveEndTime => IsWaveEndWaiting ? TimeSpan.FromSeconds(_waveEndTime) : TimeSpan.MaxValue;

    /// <summary>The bots of the wave, by level of difficulty.</summary>
    public IReadOnlyList<BotWaveDdaLevelConfigData> DdaSetups => _ddaSetups;

    public BotWaveConfigData Clone() => new(_delay, RepeatsCount, WaveEndCondition, _waveEndTime, _ddaSetups);
}
