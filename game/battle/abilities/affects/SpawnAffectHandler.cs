/*
 * Passes a configured spawn to the mediator, and does nothing if either side lacks an identity or
 * no config is set. The mediator's own task is returned, so AffectApplier waits for it before the
 * next repeat.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Calls reinforcements, and lasts until they have arrived.</summary>
public sealed class SpawnAffectHandler(ImpactSpawnAffectSpawnerMediator spawnMediator) : AffectHandler<IEffectAffectSpawnData>
{
    public override Task HandleAsync(
        IEffectAffectSpawnData data, IImpactSource source, IImpactTarget target, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken) => source.Identity is not null && target.Identity is not null && data.SpawnConfig is { } config
            ? spawnMediator.SpawnAsync(config, target, source, additionalData, cancellationToken)
            : Task.CompletedTask;
}
