namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>The robots that a boss calls for help.</summary>
public sealed class SurvivalModeBossImpactAffectSpawnConfig : ImpactAffectSpawnConfig
{
    [field: Authored] public IReadOnlyList<SpawnableGroupData> Groups { get; init; } = [];
}
