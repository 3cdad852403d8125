namespace Vortane.Core.Battle.Server.Impact;

/// <summary>
/// Puts copies of one spawner on other units; each waits there until a wave starts it. The units may have other spawners
/// too: those of their own abilities, and copies of another spawner like this one.
/// </summary>
public sealed class WaveSpawnerFactory(ILogger logger, WaveSpawner template, ITemplateFactory templateFactory)
{
    private readonly Dictionary<UnitNetwork, WaveSpawner> _spawners = [];

    public void CreateSpawner(UnitNetwork target, WaveSpawnerConfig config)
    {
        var spawner = templateFactory.Instantiate(template, target.Transform);
        spawner.Config = config;
        _spawners[target] = spawner;
        logger.LogInfo($"Created spawner {config} for {target.SceneObject.Name}");
    }

    public void StartSpawner(UnitNetwork target)
    {
        if (_spawners.TryGetValue(target, out var spawner))
            spawner.StartEffect(target).Forget();
    }

    public void RemoveSpawner(UnitNetwork target)
    {
        if (!_spawners.Remove(target, out var spawner) || !spawner.Exists())
            return;
        logger.LogInfo($"Removed spawner {spawner.Config} for {target.SceneObject.Name}");
        spawner.SceneObject.Destroy();
    }
}
