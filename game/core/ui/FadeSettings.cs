/*
 * Carries the target alphas and durations that Fader passes to its tween for Fade and Unfade.
 */
namespace Vortane.Infrastructure;

/// <summary>How far and how fast something fades out and in again. Values are clamped to the bounds.</summary>
public struct FadeSettings(float fadedTargetAlpha, float fadeDuration, float unfadedTargetAlpha, float unfadeDuration)
{
    public const float MinAlpha = 0, MaxAlpha = 1;

    /// <summary>In seconds.</summary>
    public const float MinDuration = 0, MaxDuration = float.MaxValue;

    [Authored] private float _fadedTargetAlpha = fadedTargetAlpha;
    [Authored] private float _fadeDuration = fadeDuration;
    [Authored] private float _unfadedTargetAlpha = unfadedTargetAlpha;
    [Authored] private float _unfadeDuration = unfadeDuration;

    /// <summary>
    /// Clamped on reading, so values from content and from the constructor obey the same bounds:
    /// 1.5 gives 1.
    /// </summary>
    public readonly float FadedTargetAlpha => Math.Clamp(_fadedTargetAlpha, MinAlpha, MaxAlpha);

    /// <summary>
    /// A negative duration reads as 0; the upper bound only turns infinity into the largest finite
    /// float.
    /// </summary>
    public readonly float FadeDuration => Math.Clamp(_fadeDuration, MinDuration, MaxDuration);

    public readonly float UnfadedTargetAlpha => Math.Clamp(_unfadedTargetAlpha, MinAlpha, MaxAlpha);

    public readonly float UnfadeDuration => Math.Clamp(_unfadeDuration, MinDuration, MaxDuration);
}
