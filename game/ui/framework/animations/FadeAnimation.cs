/*
 * Fades a canvas group to the authored alpha after a delay. The tween field records whether there
 * is something to undo: it is set by a fade and stays set after its end, but a jump to the end
 * leaves it null.
 */
namespace Vortane.Core.UI.Animations;

/// <summary>Fades a part of the interface. If that already has the target look, nothing starts and nothing finishes.</summary>
public sealed class FadeAnimation : AnimationComponent
{
    public const float MinValue = 0, MaxValue = 1;

    [Authored] public float SecondsDuration;
    [Authored] public float SecondsDelay;
    [Authored] public float Alpha;

    [Authored, Fill(From.Own)] private CanvasGroup _canvasGroup = null!;

    private Cache _cache;
    private Tween? _tweener;

    /// <summary>
    /// Taken once, not at each start. With an original alpha of 1 and a target of 0, a second Play
    /// first returns to 1 and then fades again.
    /// </summary>
    protected override void WhenCreated() => _cache = new Cache(_canvasGroup.Alpha);

    protected override void OnPlaying()
    {
        if (!_canvasGroup.Alpha.Near(Alpha))
            _tweener = _canvasGroup.FadeTo(Alpha, SecondsDuration).Delayed(SecondsDelay).OnEnd(Finished.Invoke);
    }

    protected override void OnPlayingInstantly() => _canvasGroup.Alpha = Alpha;

    protected override void OnStopping()
    {
        // After a jump to the end there is no tween, so the target look stays.
        if (_tweener is null)
            return;
        _tweener.Kill();
        _tweener = null;
        _canvasGroup.Alpha = _cache.Alpha;
    }

    /// <summary>The original look.</summary>
    private readonly record struct Cache(float Alpha);
}
