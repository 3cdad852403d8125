namespace Vortane.Core.UI;

/// <summary>
/// The common part of <see cref="UISmoothActivator"/> and <see cref="UISmoothSpriteActivator"/>. A new fade replaces
/// the running one, which then never completes. Otherwise an object that is shown again would be deactivated by its old
/// fade.
/// </summary>
public abstract class SmoothActivator : SceneComponent, ISmoothActivator
{
    private const float ActivatedAlpha = 1;
    private const float DeactivatedAlpha = 0;

    [Authored] private float _transitionDuration = 0.2f;
    [Authored] private bool _startFromCurrent = true;

    private bool _isTold;

    public bool IsActive { get; private set; }

    public float CurrentAlpha => Target is null ? 0 : Alpha;

    protected abstract object? Target { get; }

    protected abstract float Alpha { get; set; }

    public bool TryActivate()
    {
        if (IsActive)
            return false;
        Activate();
        return true;
    }

    public void SetActive(bool isActive, Action? onStart = null, Action? onComplete = null)
    {
        if (isActive)
            Activate(onStart, onComplete);
        else
            Deactivate(onStart, onComplete);
    }

    public void Activate(Action? onStart = null, Action? onComplete = null) => PlayTransition(
        _startFromCurrent ? CurrentAlpha : DeactivatedAlpha,
        ActivatedAlpha,
        () =>
        {
            SetIsActive(true);
            SceneObject.Active = true;
            onStart?.Invoke();
        },
        () => onComplete?.Invoke());

    public void Deactivate(Action? onStart = null, Action? onComplete = null) => PlayTransition(
        _startFromCurrent ? CurrentAlpha : ActivatedAlpha,
        DeactivatedAlpha,
        () =>
        {
            SetIsActive(false);
            onStart?.Invoke();
        },
        () =>
        {
            onComplete?.Invoke();
            SceneObject.Active = false;
        });

    protected override void WhenStarted()
    {
        // An object that was shown or hidden before its first frame keeps that state.
        if (!_isTold)
            IsActive = SceneObject.Active;
    }

    private void SetIsActive(bool isActive)
    {
        IsActive = isActive;
        _isTold = true;
    }

    private void PlayTransition(float startAlpha, float targetAlpha, Action onStart, Action onComplete)
    {
        if (Target is not { } target)
            return;
        onStart();
        World.Tweens.KillAll(target);
        Alpha = startAlpha;
        if (Math.Abs(startAlpha - targetAlpha) < float.Epsilon)
            onComplete();
        else
            World.Tweens.To(() => Alpha, alpha => Alpha = alpha, targetAlpha, _transitionDuration, target).OnEnd(onComplete);
    }
}
