namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>Bots that come in waves of their own, such as those that a totem leaves behind.</summary>
public sealed class BotSpawnerConfig : ScriptableConfig
{
    [Authored] private bool _unlimitedUnits = true;
    [Authored] private int _maxUnitsInFrame;
    [Authored] private float _delay;
    [Authored] private BotWaveConfigData[] _waves = [];
    private int _currentWaveIndex;

    /// <summary>After the last wave the first one comes again.</summary>
    [field: Authored] public bool IsEndless { get; init; }

    /// <summary>When it ends, its bots go too.</summary>
    [field: Authored] public bool AutoUnspawnBots { get; init; }

    public TimeSpan StartupDelay => _delay.ToTimeSpan();

    /// <summary>The largest number of its bots that live at the same time.</summary>
    public int MaxUnitsAtTheMoment => _unlimitedUnits ? int.MaxValue : _maxUnitsInFrame;

    public IReadOnlyList<BotWaveConfigData> Waves
    {
        get => _waves;
        init => _waves = [.. value];
    }

    /// <summary>Selects the wave that the next three methods change.</summary>
    public void OnWaveDrawn(int index) => _currentWaveIndex = index;

    public void CopyCurrentWave() => _waves =
        [.. _waves[.._currentWaveIndex].Append(_waves[_currentWaveIndex]).Concat(_waves[_currentWaveIndex..]).Select(wave => wave.Clone())];

    public void MoveWaveForward()
    {
        if (_currentWaveIndex >= 0 && _currentWaveIndex <= _waves.Length - 2)
            Swap(_currentWaveIndex, _currentWaveIndex + 1);
    }

    public void MoveWaveBack()
    {
        if (_currentWaveIndex >= 1 && _currentWaveIndex <= _waves.Length - 1)
            Swap(_currentWaveIndex, _currentWaveIndex - 1);
    }

    private void Swap(int one, int other) => (_waves[one], _waves[other]) = (_waves[other], _waves[one]);
}
