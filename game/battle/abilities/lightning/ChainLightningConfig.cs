namespace Vortane.Core.Battle.Shared;

/// <summary>Lightning that jumps from one unit to the next.</summary>
public sealed class ChainLightningConfig : ScriptableConfig, IEntity
{
    [field: Authored] public ChainLightning Template { get; init; } = null!;

    /// <summary>The whole angle, in degrees, in which it finds its first target.</summary>
    [field: Authored] public float LaunchAngle { get; init; }

    [field: Authored] public float Speed { get; init; }

    [field: Authored] public float DetectionRadius { get; init; }

    [field: Authored] public float HeightOffset { get; init; }

    /// <summary>It ends after this many hits.</summary>
    [field: Authored] public int MaxTargets { get; init; } = 1;

    [field: Authored] public EffectTargetRaycastData RaycastData { get; init; } = new();

    [field: Authored] public UnitEffectsFilterData EffectsFilter { get; init; } = new();

    EntityType IEntity.Type => EntityType.ChainLightning;
}
