namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Spawns what an ability calls for.</summary>
public interface IImpactSpawnAffectSpawner
{
    Task SpawnAsync(
        ImpactAffectSpawnConfig config, IImpactTarget impactTarget, IImpactSource impactSource, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken);
}
