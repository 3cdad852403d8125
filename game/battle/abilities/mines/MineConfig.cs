namespace Vortane.Core.Battle.Shared;

/// <summary>A mine: the units that it reacts to, and its ability.</summary>
public sealed class MineConfig : ScriptableConfig, IEntity
{
    [field: Authored] public Mine Template { get; init; } = null!;

    [field: Authored] public float DetectionRadius { get; init; }

    [field: Authored] public ImpactConfig Impact { get; init; } = null!;

    EntityType IEntity.Type => EntityType.Mine;
}
