/*
 * Holds the authored data of one spawner: its config, its areas and what starts and stops it. It
 * runs nothing itself.
 */
namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>A spawner that stands in the scene.</summary>
public sealed class BotSpawnerSceneData : SceneComponent
{
    [Authored] private BotSpawnArea[] _spawnAreas = [];

    [field: Authored] public BotSpawnerConfig Config { get; private set; } = null!;

    public IReadOnlyList<BotSpawnArea> SpawnAreas => _spawnAreas;

    /// <summary>
    /// Without other authored data, the type is ByArenaLifecycle, the zero value.
    /// </summary>
    [field: Authored] public BotSpawnerAction Activation { get; private set; } = new();

    [field: Authored] public BotSpawnerAction Deactivation { get; private set; } = new();
}
