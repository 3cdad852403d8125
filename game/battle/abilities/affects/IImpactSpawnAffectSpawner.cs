namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Spawns what the config of an ability describes, such as robots that help a boss.</summary>
public interface IImpactSpawnAffectSpawner
{
    Task SpawnAsync(
        ImpactAffectSpawnConfig config, IImpactTarget impactTarget, IImpactSource impactSource, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken);
}
