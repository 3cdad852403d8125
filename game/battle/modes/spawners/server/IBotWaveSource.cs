namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <summary>What a spawner brings: one wave after the other.</summary>
public interface IBotWaveSource : IEnumerator<BotWave>
{
    /// <inheritdoc cref="BotSpawnerConfig.AutoUnspawnBots"/>
    bool AutoUnspawnBots { get; }

    TimeSpan StartupDelay { get; }

    /// <inheritdoc cref="BotSpawnerConfig.MaxUnitsAtTheMoment"/>
    int MaxUnitsAtTheMoment { get; }
}
