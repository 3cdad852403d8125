/*
 * Joins BotWaveEnumerator, which keeps the place among the waves, with a difficulty level that is
 * set from outside by SetLevel. BotSpawner calls MoveNext and then reads Current.
 */
namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <summary>The waves of a config, each for the number of players at its beginning.</summary>
public sealed class BotWaveSource(BotSpawnerConfig spawnerConfig) : IBotWaveSource, IDdaService
{
    private readonly BotWaveEnumerator _enumerator = new(spawnerConfig);
    private int _ddaLevel;

    public bool AutoUnspawnBots { get; } = spawnerConfig.AutoUnspawnBots;

    public TimeSpan StartupDelay { get; } = spawnerConfig.StartupDelay;

    public int MaxUnitsAtTheMoment { get; } = spawnerConfig.MaxUnitsAtTheMoment;

    /// <summary>
    /// Built anew at each read from the level of that moment. Valid only after MoveNext has
    /// returned true, since the wave index starts at -1.
    /// </summary>
    public BotWave Current => _enumerator.GetCurrent(_ddaLevel);

    object System.Collections.IEnumerator.Current => Current;

    public bool MoveNext() => _enumerator.MoveNext();

    public void Reset() => _enumerator.Reset();

    public void Dispose() => _enumerator.Reset();

    /// <summary>
    /// Counts from the next read of Current; a BotWave already read keeps its bots.
    /// </summary>
    public void SetLevel(int level) => _ddaLevel = level;

    public void OnRegistered()
    {
    }

    public void OnUnregistered()
    {
    }
}
