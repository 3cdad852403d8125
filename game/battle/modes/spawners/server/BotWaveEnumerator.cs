namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <summary>Goes through the waves of a config, each as often as it says.</summary>
public sealed class BotWaveEnumerator(BotSpawnerConfig spawnerConfig)
{
    private const int DefaultWaveIndex = -1;

    /// <summary>How often the wave has run.</summary>
    private IncreasingCounter? _counter;
    private BotWaveDdaLevelConfigData[] _ddaSetups = [];
    private int _waveIndex = DefaultWaveIndex;

    public bool MoveNext()
    {
        var waves = spawnerConfig.Waves;
        if (waves.Count == 0)
            return false;
        if (_counter is { IsElapsed: false })
        {
            _counter.Increase();
            return true;
        }

        if (_waveIndex == waves.Count - 1)
        {
            if (!spawnerConfig.IsEndless)
                return false;
            _waveIndex = DefaultWaveIndex;
        }

        var wave = waves[++_waveIndex];
        _ddaSetups = [.. wave.DdaSetups.OrderBy(setup => setup.DdaLevel)];
        _counter = new IncreasingCounter(wave.RepeatsCount);
        _counter.Increase();
        return true;
    }

    public BotWave GetCurrent(int ddaLevel)
    {
        var wave = spawnerConfig.Waves[_waveIndex];
        return new BotWave(wave.Delay, wave.WaveEndCondition, wave.WaveEndTime, GetBots(ddaLevel));
    }

    public void Reset()
    {
        _counter = null;
        _waveIndex = DefaultWaveIndex;
    }

    /// <summary>The bots of the highest level that is not above the given one. If all are above it, the hardest ones.</summary>
    private IReadOnlyList<UnitConfig> GetBots(int ddaLevel)
    {
        var setup = Array.Find(_ddaSetups, setup => setup.DdaLevel == ddaLevel)
            ?? Array.FindLast(_ddaSetups, setup => setup.DdaLevel < ddaLevel)
            ?? _ddaSetups.LastOrDefault();
        return setup?.BotConfigs ?? [];
    }
}
