namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>Lets the mask of a marking shrink to nothing while the time runs, so that the marking is full when it strikes.</summary>
public sealed class AffectZoneMaskScaler : SceneComponent, IDurable
{
    [Authored] private Transform _mask = null!;
    [Authored] private Ease _ease = Ease.Linear;
    [Authored] private float _duration;

    private Tween? _animation;
    private Vector3? _scaleCache;

    public float Duration
    {
        get => _duration;
        set => _duration = value;
    }

    [Callable]
    public void Play()
    {
        _scaleCache ??= _mask.LocalScale;
        Stop();
        _animation = _mask.ScaleTo(0, Duration).Eased(_ease);
    }

    [Callable]
    public void Stop()
    {
        _animation?.Kill();
        _animation = null;
        if (_scaleCache is { } scale)
            _mask.LocalScale = scale;
    }

    protected override void WhenCreated() => _scaleCache ??= _mask.LocalScale;
}
