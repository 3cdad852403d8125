namespace Vortane.Core.UI.Animations;

/// <summary>
/// Moves an object by a distance. When it is stopped, the object goes back; after a jump to the end it stays there.
/// </summary>
public sealed class LocalMoveAnimation : AnimationComponent
{
    public const float MinValue = 0;

    [Authored] public float SecondsDuration;
    [Authored] public float SecondsDelay;
    [Authored] public Vector3 Offset;

    [Authored, Fill(From.Own)] private UiRect _rectTransform = null!;

    private Cache _cache;
    private Tween? _tweener;

    protected override void OnPlaying()
    {
        var start = _rectTransform.LocalPosition;
        _cache = new Cache(start);
        _tweener = _rectTransform.MoveLocalTo(start + Offset, SecondsDuration).Delayed(SecondsDelay).OnEnd(Finished.Invoke);
    }

    protected override void OnPlayingInstantly() => _rectTransform.LocalPosition += Offset;

    protected override void OnStopping()
    {
        _tweener?.Kill();
        if (_cache.Position is not { } start)
            return;
        _rectTransform.LocalPosition = start;
        _cache = default;
    }

    /// <summary>Where it stood before it was moved.</summary>
    private readonly record struct Cache(Vector3? Position);
}
