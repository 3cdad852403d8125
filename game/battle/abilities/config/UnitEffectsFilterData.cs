namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>Status effects, and which units get them.</summary>
public sealed class UnitEffectsFilterData
{
    [field: Authored] public EffectTargetFilterData Filter { get; init; } = new();

    [field: Authored] public UnitEffectConfig[] Effects { get; init; } = [];
}
