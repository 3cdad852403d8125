/*
 * Fades a kill counter in while a streak lasts, then enlarges it with an end message and fades it
 * out. Tweens and one pending delay are shared by both phases, so ShowStreak and ShowResult each
 * stop everything before they start.
 */
namespace Vortane.Core.UI.Hud.KillStreak;

/// <summary>Shows the number of robots that were killed in a streak.</summary>
public sealed class UiKillStreak : SceneComponent
{
    [Authored] private SceneObject _rootObject = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private Text _countText = null!;
    [Authored] private Graphic _endStreakMessage = null!;

    /// <summary>Seconds.</summary>
    [Authored] private float _animationDuration = 1;

    /// <summary>How much it grows at the end.</summary>
    [Authored] private float _bonusScale = 1.3f;

    private CancellationTokenSource? _cts;
    /// <summary>
    /// The scale at rest, read once at the start. ShowStreak returns to it because ShowResult
    /// leaves the counter enlarged.
    /// </summary>
    private Vector3? _scaleCache;
    private Tween? _fade, _growth;

    public void ShowStreak()
    {
        // Without this, a hide still pending from the last streak would switch off the new one.
        StopAnimations();
        if (_scaleCache is { } scale)
            _rootObject.Transform.LocalScale = scale;
        _endStreakMessage.SceneObject.Active = false;
        _rootObject.Active = true;
        _fade = _canvasGroup.FadeTo(1, _animationDuration);
    }

    public void SetKillCount(int count) => _countText.Content = $"x{count}";

    /// <summary>Called when the streak is over.</summary>
    public void ShowResult()
    {
        StopAnimations();
        _endStreakMessage.SceneObject.Active = true;
        _growth = _rootObject.Transform.ScaleTo(_rootObject.Transform.LocalScale * _bonusScale, _animationDuration);
        // Growth, then fade, each take _animationDuration: with 1 second, the counter is switched
        // off after about 2.
        Delay(Hide);
    }

    protected override void WhenStarted() => _scaleCache ??= _rootObject.Transform.LocalScale;

    protected override void WhenDestroyed() => StopAnimations();

    private void Hide()
    {
        _fade = _canvasGroup.FadeTo(0, _animationDuration);
        Delay(() => _rootObject.Active = false);
    }

    private void Delay(Action action)
    {
        CancelDelay();
        _cts = this.After(_animationDuration, action);
    }

    private void StopAnimations()
    {
        _fade?.Kill();
        _growth?.Kill();
        CancelDelay();
    }

    private void CancelDelay() => Cancellation.End(ref _cts);
}
