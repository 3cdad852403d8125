/*
 * Builds a BotSpawner from a config, with a new wave source and a provider of positions that
 * depends on the areas given.
 */
namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

public sealed class BotSpawnerFactory(IBotSpawnFacade botSpawnFacade, BotWaveSourceFacade waveSourceFacade)
{
    /// <summary>The home of its bots is where they appear.</summary>
    public BotSpawner Create(BotSpawnerConfig spawnerConfig, IReadOnlyList<BotSpawnArea> spawnAreas) =>
        new(waveSourceFacade.CreateWaveSource(spawnerConfig), botSpawnFacade, CreatePositionProvider(spawnAreas));

    /// <summary>
    /// The area itself provides the positions, so spawners on the same area share its state. The
    /// home comes from homePositionProvider, not from the area.
    /// </summary>
    public BotSpawner Create(BotSpawnerConfig spawnerConfig, BotSpawnArea spawnArea, IPositionProvider homePositionProvider) =>
        new(waveSourceFacade.CreateWaveSource(spawnerConfig), botSpawnFacade, spawnArea, homePositionProvider);

    /// <summary>
    /// A single area is used directly, two or more are combined, and an empty list gets the stub.
    /// </summary>
    private static ISpawnPositionProvider CreatePositionProvider(IReadOnlyList<BotSpawnArea> spawnAreas) => spawnAreas.Count switch
    {
        0 => new StubSpawnPositionProvider(),
        1 => spawnAreas[0],
        _ => new CompositeSpawnPositionProvider(spawnAreas),
    };
}
