/*
 * Builds a wave's process around the one wave state of the mode. Each call makes a new enemy
 * spawner, so limits and counters set in one wave do not carry over to the next.
 */
namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>Makes the process of each wave.</summary>
public sealed class SurvivalWaveProcessFactory(
    SurvivalModeState modeState, SurvivalWaveSpawnerCollection spawners, IReadOnlyObjectCollection<uint, UnitNetwork> units,
    IBotLevelProvider botLevelProvider, BotSpawnFactory botSpawnFactory)
{
    public SurvivalWaveProcess Create(
        int index, SurvivalModeGlobalConfig globalConfig, SurvivalWaveConfig waveConfig, SurvivalModeBossImpactSpawnProxy bossSpawnProxy) =>
        new(index, globalConfig, waveConfig, modeState.Wave, spawners, new SurvivalEnemySpawner(units, botLevelProvider, botSpawnFactory), bossSpawnProxy);
}
