namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>The waves of a mission.</summary>
public sealed class SurvivalModeConfig : BattleModeConfig
{
    [field: Authored] public IReadOnlyList<SurvivalWaveConfig> Waves { get; init; } = [];

    /// <summary>Which levels the robots have.</summary>
    [field: Authored] public BotProgressionPatternConfig? EnemyProgressionConfig { get; init; }

    [field: Authored] public float KnockdownRecoveryDuration { get; init; } = 1.5f;

    /// <summary>For each hero, after each wave.</summary>
    [field: Authored] public int WaveCompletionBattlePoints { get; init; } = 15;
}
