/*
 * Turns a boss's call for robots into an event, so that whoever runs the wave can bring them;
 * SpawnAsync raises SpawnRequested and returns a finished task.
 */
namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>Passes the robots that a boss calls to the current wave.</summary>
public sealed class SurvivalModeBossImpactSpawnProxy : ImpactSpawnAffectSpawner<SurvivalModeBossImpactAffectSpawnConfig>
{
    public event Action<SurvivalModeBossImpactAffectSpawnConfig, IImpactTarget>? SpawnRequested;

    public override Task SpawnAsync(
        SurvivalModeBossImpactAffectSpawnConfig config, IImpactTarget impactTarget, IImpactSource impactSource, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken)
    {
        // Without a subscriber the call is dropped.
        SpawnRequested?.Invoke(config, impactTarget);
        return Task.CompletedTask;
    }
}
