/*
 * Scales a rectangle up and back with one looping tween. Each start first ends a running tween and
 * restores the scale, so repeated calls don't add up.
 */
namespace Vortane.Core.UI.Impacts;

/// <summary>Enlarges an object for a moment, to draw the player's attention.</summary>
public sealed class ScaleImpact : SceneComponent
{
    [Authored, Fill(From.Own)] private UiRect _rectTransform = null!;

    private Vector3 _initialScale;
    private Tween? _tween;

    [field: Authored] public float TargetScale { get; init; } = 1;

    /// <summary>Seconds, there and back.</summary>
    [field: Authored] public float Duration { get; init; }

    [field: Authored] public bool IgnoreTimeScale { get; init; } = true;

    [Callable]
    public void Impact()
    {
        // Must come before the scale is read, or a half-enlarged size would be stored as the
        // initial one.
        Stop();
        _initialScale = _rectTransform.LocalScale;
        // Each of the two loops takes half the time: a Duration of 0.4 gives 0.2 seconds each way.
        _tween = _rectTransform.ScaleTo(_initialScale * TargetScale, Duration * 0.5f).Looped(2, LoopKind.ThereAndBack);
        if (IgnoreTimeScale)
            _tween.Unscaled();
    }

    [Callable]
    public void Stop()
    {
        if (_tween is not { IsPlaying: true })
            return;
        _tween.Kill();
        _rectTransform.LocalScale = _initialScale;
    }

    protected override void WhenDisabled() => Stop();
}
