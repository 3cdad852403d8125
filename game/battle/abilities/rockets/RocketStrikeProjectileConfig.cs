namespace Vortane.Core.Battle.Shared;

/// <summary>A rocket: up, over, and down on its target.</summary>
public sealed class RocketStrikeProjectileConfig : ScriptableConfig, IEntity
{
    [field: Authored] public RocketStrikeProjectile Template { get; init; } = null!;

    [field: Authored] public float SpeedToTop { get; init; }

    [field: Authored] public float SpeedToTarget { get; init; }

    [field: Authored] public float TopHeight { get; init; }

    /// <summary>The ability that it casts where it lands.</summary>
    [field: Authored] public ImpactConfig Impact { get; init; } = null!;

    EntityType IEntity.Type => EntityType.RocketStrikeProjectile;
}
