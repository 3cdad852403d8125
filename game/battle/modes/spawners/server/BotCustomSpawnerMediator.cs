/*
 * Listens for spawn commands and gives each one a BotSpawner of its own. RunAsync keeps the
 * spawner in _spawners until its waves are over and its fallen bots are gone, and then disposes of
 * it. Dispose first stops listening, so that no new spawner can come from a command, and then ends
 * those still running. Whoever takes a spawner out of _spawners disposes of it, which keeps that
 * to once.
 */
namespace Vortane.Core.Features.BotSpawn.Obsolete.Server;

/// <summary>Spawns bots in the nearest area that is open to all callers.</summary>
public sealed class BotCustomSpawnerMediator : IDisposable
{
    private readonly SpawnAreaFinder _spawnAreaFinder;
    private readonly BotSpawnerFactory _spawnerFactory;
    private readonly IObjectCommandReceiver<BotSpawnerConfig> _commands;
    private readonly ILogger<BotCustomSpawnerMediator> _logger;

    /// <summary>The running ones.</summary>
    private readonly HashSet<BotSpawner> _spawners = [];

    public BotCustomSpawnerMediator(
        SpawnAreaFinder spawnAreaFinder, BotSpawnerFactory spawnerFactory, IObjectCommandReceiver<BotSpawnerConfig> commands,
        ILogger<BotCustomSpawnerMediator> logger)
    {
        _spawnAreaFinder = spawnAreaFinder;
        _spawnerFactory = spawnerFactory;
        _commands = commands;
        _logger = logger;
        // Dispose must remove this handler, or the receiver would go on calling a disposed
        // mediator.
        _commands.SpawnOnNearestSpawnerReceived += SpawnOnNearestArea;
    }

    /// <param name="positionProvider">The home of the bots.</param>
    public void SpawnOnNearestArea(BotSpawnerConfig spawnerConfig, IPositionProvider positionProvider)
    {
        // If no area is found, the request is dropped with an error in the log.
        if (_spawnAreaFinder.FindNearestOnCurrentArena(positionProvider.Position, isCustom: true) is { } area)
            RunAsync(_spawnerFactory.Create(spawnerConfig, area, positionProvider)).Forget();
        else
            _logger.LogError($"Can't find custom spawner to spawn from config \"{spawnerConfig.Id}\"");
    }

    public void Dispose()
    {
        _commands.SpawnOnNearestSpawnerReceived -= SpawnOnNearestArea;
        StopAllSpawners();
    }

    private async Task RunAsync(BotSpawner spawner)
    {
        _spawners.Add(spawner);
        try
        {
            await spawner.StartSpawn();
            // Its end removes all its bots: the last one would vanish instead of falling.
            await spawner.WaitUntilRemoved();
        }
        finally
        {
            // False if StopAllSpawners has emptied the set; it disposes of the spawner itself, and
            // a second Dispose would throw on the cancelled and disposed token source.
            if (_spawners.Remove(spawner))
                spawner.Dispose();
        }
    }

    private void StopAllSpawners()
    {
        // Copied and cleared before any disposal, so that a RunAsync that resumes meanwhile no
        // longer finds its spawner.
        var spawners = _spawners.ToArray();
        _spawners.Clear();
        foreach (var spawner in spawners)
            spawner.Dispose();
    }
}
