using System.Globalization;

namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>Says that a wave is beaten.</summary>
public sealed class UISurvivalWaveDestroyedNotification : UISurvivalWidget
{
    private const string WaveIndexParameter = "WAVE_INDEX";

    [Authored, Fill(From.Own | From.Children)] private LocalText _localizationParams = null!;

    /// <param name="index">Of the wave, from 0.</param>
    /// <param name="duration">Between the two fades.</param>
    public Tween Notify(int index, float fadeDuration, float duration)
    {
        _localizationParams.Set(WaveIndexParameter, (index + 1).ToString(CultureInfo.InvariantCulture));
        return Replace(World.Tweens.Sequence()).Insert(0, FadeTo(1, fadeDuration)).Insert(fadeDuration + duration, FadeTo(0, fadeDuration));
    }
}
