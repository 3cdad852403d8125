namespace Vortane.Core.UI;

/// <summary>An item that glides to its place.</summary>
public sealed class AnimatedListItem : SceneComponent
{
    /// <summary>Seconds.</summary>
    [Authored] private float _animationDuration = 1;

    [Authored, Fill(From.Own)] private Transform _transform = null!;

    private Tween? _tween;

    /// <summary>-1 before it has one.</summary>
    public int PositionIndex { get; set; } = -1;

    public void MoveTo(Vector3 localPosition)
    {
        _tween?.Kill();
        _tween = _transform.Exists() ? _transform.MoveLocalTo(localPosition, _animationDuration) : null;
    }
}
