namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>Tells the current wave whom its boss calls.</summary>
public sealed class SurvivalModeBossImpactSpawnProxy : ImpactSpawnAffectSpawner<SurvivalModeBossImpactAffectSpawnConfig>
{
    public event Action<SurvivalModeBossImpactAffectSpawnConfig, IImpactTarget>? SpawnRequested;

    public override Task SpawnAsync(
        SurvivalModeBossImpactAffectSpawnConfig config, IImpactTarget impactTarget, IImpactSource impactSource, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken)
    {
        SpawnRequested?.Invoke(config, impactTarget);
        return Task.CompletedTask;
    }
}
