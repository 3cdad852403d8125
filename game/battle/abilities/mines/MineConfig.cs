namespace Vortane.Core.Battle.Shared;

/// <summary>A mine: what it notices and what it casts then.</summary>
public sealed class MineConfig : ScriptableConfig, IEntity
{
    [field: Authored] public Mine Template { get; init; } = null!;

    [field: Authored] public float DetectionRadius { get; init; }

    [field: Authored] public ImpactConfig Impact { get; init; } = null!;

    EntityType IEntity.Type => EntityType.Mine;
}
