namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>A status effect that detonates, the damage, and the effect that replaces it.</summary>
public sealed class UnitEffectReplacementData
{
    [field: Authored] public float Damage { get; init; }

    [field: Authored] public UnitEffectConfig ReplaceableEffect { get; init; } = null!;

    [field: Authored] public UnitEffectConfig? ReplacingEffect { get; init; }
}
