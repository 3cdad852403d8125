namespace Vortane.Core.Battle;

/// <summary>What a streak of beaten robots drops.</summary>
public sealed class StreakBonusConfig : ScriptableConfig
{
    [field: Authored] public BonusType BonusType { get; init; }

    [field: Authored] public StreakBonusCoverage Coverage { get; init; }

    [field: Authored] public IReadOnlyList<UnitEffectConfig> Effects { get; init; } = [];
}
