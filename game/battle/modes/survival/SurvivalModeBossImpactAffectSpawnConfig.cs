namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>Whom a boss calls to his side.</summary>
public sealed class SurvivalModeBossImpactAffectSpawnConfig : ImpactAffectSpawnConfig
{
    [field: Authored] public IReadOnlyList<SpawnableGroupData> Groups { get; init; } = [];
}
