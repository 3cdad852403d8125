namespace Vortane.Core.Battle.Server.Impact;

/// <summary>Puts copies of one spawner on other units; each waits there until a wave starts it.</summary>
public sealed class WaveSpawnerFactory(ILogger logger, WaveSpawner template, ITemplateFactory templateFactory)
{
    public WaveSpawner CreateSpawner(UnitNetwork target, WaveSpawnerConfig config)
    {
        var spawner = templateFactory.Instantiate(template, target.Transform);
        spawner.Config = config;
        logger.LogInfo($"Created spawner {config} for {target.SceneObject.Name}");
        return spawner;
    }

    public void RemoveSpawner(UnitNetwork target, WaveSpawnerConfig config)
    {
        if (!target.Exists() || target.GetAllBelow<WaveSpawner>(inactive: true).Find(spawner => spawner.Config == config) is not { } spawner)
            return;
        spawner.SceneObject.Destroy();
        logger.LogInfo($"Removed spawner {config} for {target.SceneObject.Name}");
    }
}
