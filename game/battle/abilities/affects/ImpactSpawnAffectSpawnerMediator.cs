namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Passes spawn requests of abilities to the spawner that the battle's mode has registered.</summary>
public sealed class ImpactSpawnAffectSpawnerMediator(World world) : IImpactSpawnAffectSpawner
{
    /// <summary>By the exact type of the config.</summary>
    private readonly Dictionary<Type, IImpactSpawnAffectSpawner> _spawners = [];

    public void RegisterSpawner(Type configType, IImpactSpawnAffectSpawner spawner) => _spawners.Add(configType, spawner);

    public void UnregisterSpawner(Type configType) => _spawners.Remove(configType);

    public Task SpawnAsync(
        ImpactAffectSpawnConfig config, IImpactTarget impactTarget, IImpactSource impactSource, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken)
    {
        if (_spawners.TryGetValue(config.GetType(), out var spawner))
            return spawner.SpawnAsync(config, impactTarget, impactSource, additionalData, cancellationToken);
        world.Log.Error($"No spawner registered for {config.GetType()}");
        return Task.CompletedTask;
    }
}
