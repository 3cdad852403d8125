/*
 * Holds durations that designers can tune for the campaign's progress display.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>How long the steps of showing progress take, in seconds.</summary>
public sealed class UICampaignMissionProgressSettings : Asset
{
    [field: Authored] public float WaveProgressGlowTransitionDuration { get; init; } = 0.5f;

    /// <summary>From one wave to the next.</summary>
    [field: Authored] public float WaveProgressTransitionDuration { get; init; } = 0.5f;

    [field: Authored] public float WaveContainerOutlineFadeDuration { get; init; } = 0.5f;

    [field: Authored] public float WaveContainerButtonFadeDuration { get; init; } = 0.5f;

    [field: Authored] public float WaveContainerLockObjectsFadeDuration { get; init; } = 0.5f;

    /// <summary>
    /// The list takes this long to reach a mission's bar before that starts to grow.
    /// </summary>
    [field: Authored] public float MissionTransitionDuration { get; init; } = 1;

    /// <summary>
    /// The pause after the last bar has grown, before the list moves to the reward.
    /// </summary>
    [field: Authored] public float ScrollToWaveDelay { get; init; } = 1;

    /// <summary>
    /// Not used when there is no new progress; the list then jumps.
    /// </summary>
    [field: Authored] public float ScrollToRewardDuration { get; init; } = 1.5f;
}
