/*
 * Holds one authored step; LevelUpType decides which of UnitConfigs, BotType and Chance
 * PatternBlockApplier looks at.
 */
namespace Vortane.Core.Features.BotProgression.Shared;

/// <inheritdoc/>
public sealed class BotProgressionPatternBlockAction : IReadOnlyBotProgressionPatternBlockAction
{
    [Authored] private float _chance = 0.5f;

    [field: Authored] public LevelUpType LevelUpType { get; set; }

    [field: Authored] public int LevelsCount { get; set; }

    [field: Authored] public List<UnitConfig> UnitConfigs { get; set; } = [];

    [field: Authored] public BattleBotType BotType { get; set; }

    public float Chance
    {
        get => _chance;
        // Values outside 0 to 1 are pulled to the nearer end, so 1.5 becomes 1.
        set => _chance = Math.Clamp(value, 0, 1);
    }

    IReadOnlyList<UnitConfig> IReadOnlyBotProgressionPatternBlockAction.UnitConfigs => UnitConfigs;
}
