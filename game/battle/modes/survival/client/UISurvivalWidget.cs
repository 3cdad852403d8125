namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>A part of the survival panel. It is invisible until it fades in; a new fade replaces the running one.</summary>
public abstract class UISurvivalWidget : SceneComponent
{
    [Authored, Fill(From.Own)] private CanvasGroup _canvasGroup = null!;

    private Tween? _fadeTween;

    protected bool IsHidden => _canvasGroup.Alpha <= 0;

    protected override void WhenCreated() => _canvasGroup.Alpha = 0;

    protected Tween FadeTo(float alpha, float duration) => _canvasGroup.FadeTo(alpha, duration);

    protected T Replace<T>(T tween) where T : Tween
    {
        _fadeTween?.Kill();
        _fadeTween = tween;
        return tween;
    }

    protected void HideAtOnce()
    {
        _fadeTween?.Kill();
        _canvasGroup.Alpha = 0;
    }
}
