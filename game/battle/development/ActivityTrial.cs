/*
 * Creates one configured activity on the server, activates it and runs bot spawners for its arena
 * tasks. Each spawner waits for a player, and when its spawning is over it reports its identifier
 * to the task it belongs to. The client separately waits for its own player, then creates the
 * service and the observers that show the same scene data. Each side keeps what it has made in its
 * own list and disposes it when that side stops.
 */
namespace Vortane.Core;

/// <summary>Runs an activity where developers try it; the game's own battles have none. Its spawners use the areas below it.</summary>
public sealed class ActivityTrial : NetComponent
{
    [Authored] private ActivityConfig _config = null!;
    [Authored, Fill(From.Own)] private ActivitySceneData _sceneData = null!;
    [Authored, Fill(From.Own | From.Children)] private BotSpawnArea[] _spawnAreas = null!;

    private readonly List<IDisposable> _shown = [];
    private readonly List<BotSpawner> _spawners = [];
    private Container _container = null!;

    [Inject]
    public void ComponentConstructor(Container container) => _container = container;

    protected override void WhenServerStarts()
    {
        var activity = (Activity)_container.Create<ActivityFactory>().Create(_config, _sceneData);
        activity.Activate();
        // Only these two kinds of task bring spawners; a task of another kind is active but gets
        // no bots from here.
        foreach (var task in activity.Tasks)
        {
            if (task is SurviveArenaActivityTask survive)
                RunSpawners(survive.State.Config.Spawners, survive.OnDataUpdated);
            else if (task is ClearArenaActivityTask clear)
                RunSpawners(clear.State.Config.TargetsToClear, clear.OnDataUpdated);
        }
    }

    protected override void WhenServerStops() => End(_spawners);

    protected override void WhenClientStarts() => this.Run(async token =>
    {
        // The observers below are given the player's Transform, so they cannot be created earlier.
        await Wait.Until(() => World.Network.Client.Player.Exists(), token);
        _shown.Add(new ClientActivityService(_sceneData.TasksData, _container.Create<ClientActivityHandlingFactory>()));
        foreach (var task in _sceneData.TasksData)
            _shown.Add(_container.Resolve<ActivityObserverFactory>().Create(task, World.Network.Client.Player!.Transform));
    });

    protected override void WhenClientStops() => End(_shown);

    private static void End<T>(List<T> things) where T : IDisposable
    {
        // The list is emptied before anything is disposed, so a spawner that ends because of it is
        // no longer found in the list and reports nothing.
        var ended = things.ToArray();
        things.Clear();
        foreach (var thing in ended)
            thing.Dispose();
    }

    private void RunSpawners(IEnumerable<BotSpawnerConfig> configs, Action<string> report)
    {
        foreach (var config in configs)
        {
            var spawner = _container.Resolve<BotSpawnerFactory>().Create(config, _spawnAreas);
            // Added before the wait for a player, so that a stop during that wait disposes this
            // spawner too.
            _spawners.Add(spawner);
            // Each spawner has its own run: of two configs, the one that finishes first reports
            // its own Id without waiting for the other.
            this.Run(async token =>
            {
                await Wait.Until(() => _container.Resolve<PlayerCollectionDecorator>().Count > 0, token);
                await spawner.StartSpawn();
                // The end of the battle stops it too.
                if (_spawners.Contains(spawner))
                    report(config.Id);
            });
        }
    }
}
