/*
 * Holds the durations, each with a default, for the two timers, the wave progress and the notices
 * about a destroyed wave and remaining enemies. They are init-only, so ordinary code can set them
 * only while the object is created.
 */
namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>The times, in seconds, that the server waits and clients fill with fades and notices.</summary>
public sealed class SurvivalModeGlobalConfig : BattleModeGlobalConfig
{
    [field: Authored] public float MatchmakingTimerFadeDuration { get; init; } = 0.5f;

    [field: Authored] public float PreparationTimerFadeDuration { get; init; } = 0.5f;

    [field: Authored] public float WaveProgressFadeDuration { get; init; } = 0.5f;

    [field: Authored] public float WaveDestroyedNotificationFadeDuration { get; init; } = 0.5f;

    [field: Authored] public float WaveDestroyedNotificationDuration { get; init; } = 2;

    [field: Authored] public float KillRemainingEnemiesHintDuration { get; init; } = 3;

    [field: Authored] public float KillRemainingEnemiesFadeDuration { get; init; } = 0.5f;
}
