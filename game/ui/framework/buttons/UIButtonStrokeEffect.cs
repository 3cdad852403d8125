namespace Vortane.Core.UI;

/// <summary>Plays a gleam that moves over a button from left to right.</summary>
public sealed class UIButtonStrokeEffect : SceneComponent
{
    [Authored] private UiRect _object = null!;
    [Authored] private float _duration = 1;
    [Authored] private Ease _ease = Ease.Linear;

    private Tween? _tween;

    /// <summary>Plays it once; a running gleam starts again.</summary>
    public void Run()
    {
        _tween?.Kill();
        var way = ((UiRect)Transform).Size.X + _object.Size.X;
        _object.AnchoredPosition = Vector2.Zero;
        _tween = World.Tweens.To(() => _object.AnchoredPosition.X, x => _object.AnchoredPosition = _object.AnchoredPosition with { X = x }, way, _duration, _object).Eased(_ease);
    }

    protected override void WhenCreated()
    {
        // As high as the button, just outside its left edge.
        _object.Pivot = new Vector2(1, 0.5f);
        _object.AnchorMin = Vector2.Zero;
        _object.AnchorMax = new Vector2(0, 1);
        _object.AnchoredPosition = Vector2.Zero;
    }
}
