namespace Vortane.Core.Battle.Shared;

/// <summary>Rockets that fall on the best targets around.</summary>
public sealed class RocketStrikeConfig : ScriptableConfig, IEntity
{
    [field: Authored] public RocketStrike Template { get; init; } = null!;

    [field: Authored] public RocketStrikeProjectileConfig Projectile { get; init; } = null!;

    [field: Authored] public EffectTargetFilterData Filter { get; init; } = new();

    [field: Authored] public float DetectionRadius { get; init; }

    /// <summary>The number of rockets, even if there are fewer targets.</summary>
    [field: Authored] public int MaxTargets { get; init; }

    EntityType IEntity.Type => EntityType.RocketStrike;
}
