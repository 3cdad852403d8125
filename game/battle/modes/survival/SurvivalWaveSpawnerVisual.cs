/*
 * Shows a gate through three parts that fade independently: floor, timer and pointer. Each setter
 * picks a target alpha and a duration, stops that part's running tween, starts a new one and
 * returns the visual, so calls can be chained. SetRemainTime writes only the countdown text and
 * neither shows nor hides the timer.
 */
using System.Globalization;

namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>The view of a gate: a marked floor, a countdown and an arrow above it. All of them fade.</summary>
public sealed class SurvivalWaveSpawnerVisual : SceneComponent
{
    [Authored] private SpriteRenderer _floorRenderer = null!;
    [Authored] private CanvasGroup _timerCanvasGroup = null!;
    [Authored] private CanvasGroup _pointerCanvasGroup = null!;
    [Authored] private Text _timerText = null!;
    [Authored] private FadeSettings _fadeOutSettings = new(0, 1);
    [Authored] private FadeSettings _fadeInSettings = new(1, 1);
    [Authored] private string _timeFormat = @"mm\:ss";

    private Tween? _floorTween;
    private Tween? _timerTween;
    private Tween? _pointerTween;
    /// <summary>
    /// Differs from any countdown value of 0 or more, so the first call writes the text even for 0.
    /// </summary>
    private int _shownSeconds = -1;

    public SurvivalWaveSpawnerVisual SetFloorActive(bool isActive)
    {
        var (alpha, seconds) = Settings(isActive);
        // The old tween must stop first, or two would drive the same alpha when a fade is reversed
        // halfway.
        _floorTween?.Kill();
        _floorTween = _floorRenderer.FadeTo(alpha, seconds);
        return this;
    }

    public SurvivalWaveSpawnerVisual SetTimerActive(bool isActive) => Fade(ref _timerTween, _timerCanvasGroup, isActive);

    public SurvivalWaveSpawnerVisual SetPointerActive(bool isActive) => Fade(ref _pointerTween, _pointerCanvasGroup, isActive);

    /// <param name="remainTime">Seconds.</param>
    public SurvivalWaveSpawnerVisual SetRemainTime(float remainTime)
    {
        // Called in every frame, but the text changes only once a second.
        var seconds = (int)remainTime;
        if (seconds == _shownSeconds)
            return this;
        _shownSeconds = seconds;
        // With the default format, 65.7 seconds are cut to 65 and shown as 01:05.
        _timerText.Content = TimeSpan.FromSeconds(seconds).ToString(_timeFormat, CultureInfo.InvariantCulture);
        return this;
    }

    /// <summary>
    /// The parts fade out over the authored duration at the start, rather than vanishing at once.
    /// </summary>
    protected override void WhenStarted() => SetFloorActive(false).SetTimerActive(false).SetPointerActive(false);

    /// <summary>
    /// The tween is passed by reference so that the caller's field holds the new one, which the
    /// next call has to stop.
    /// </summary>
    private SurvivalWaveSpawnerVisual Fade(ref Tween? tween, CanvasGroup group, bool isActive)
    {
        var (alpha, seconds) = Settings(isActive);
        tween?.Kill();
        tween = group.FadeTo(alpha, seconds);
        return this;
    }

    private FadeSettings Settings(bool isActive) => isActive ? _fadeInSettings : _fadeOutSettings;

    private struct FadeSettings(float targetAlpha, float duration)
    {
        [Authored("targetAlpha")] private float _targetAlpha = targetAlpha;
        [Authored("duration")] private float _duration = duration;

        public readonly void Deconstruct(out float targetAlpha, out float duration) => (targetAlpha, duration) = (_targetAlpha, _duration);
    }
}
