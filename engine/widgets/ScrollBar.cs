namespace Engine;

/// <summary>Shows which part of a list is in view, and moves it. It is gone while nothing is hidden.</summary>
public sealed class ScrollBar : SceneComponent, IPointerDown, IDrag
{
    /// <summary>A shorter thumb could not be caught.</summary>
    private const float ShortestThumb = 0.08f;

    [Authored] private UiRect _thumb = null!;

    private ScrollView? _view;

    /// <summary>Where the thumb was caught, from its middle.</summary>
    private float _grip;

    public UiRect Thumb
    {
        get => _thumb;
        init => _thumb = value;
    }

    private int Axis => _view is { Vertical: false } ? 0 : 1;

    void IPointerDown.PointerDown(PointerEvent? pointer)
    {
        if (pointer is null)
            return;
        var (at, start, end) = (RatioAt(pointer), _thumb.AnchorMin[Axis], _thumb.AnchorMax[Axis]);
        _grip = at >= start && at <= end ? at - (start + end) / 2 : 0;
        Follow(pointer);
    }

    void IDrag.Drag(PointerEvent? pointer)
    {
        if (pointer is not null)
            Follow(pointer);
    }

    /// <summary>Brings it in line with its list.</summary>
    /// <param name="shown">The part of the content that is in view.</param>
    internal void Show(ScrollView view, float shown)
    {
        _view = view;
        SceneObject.Active = shown < 1;
        if (shown >= 1)
            return;
        var length = MathF.Max(shown, ShortestThumb);
        var start = view.Position[Axis] * (1 - length);
        var (from, to) = (_thumb.AnchorMin, _thumb.AnchorMax);
        (from[Axis], to[Axis]) = (start, start + length);
        (_thumb.AnchorMin, _thumb.AnchorMax) = (from, to);
    }

    private float RatioAt(PointerEvent pointer)
    {
        var track = (UiRect)Transform;
        return (track.ToLocal(pointer.Position, pointer.PressCamera)[Axis] - track.Rect.Position[Axis]) / track.Size[Axis];
    }

    private void Follow(PointerEvent pointer)
    {
        if (_view is null)
            return;
        var length = _thumb.AnchorMax[Axis] - _thumb.AnchorMin[Axis];
        var position = _view.Position;
        position[Axis] = Math.Clamp((RatioAt(pointer) - _grip - length / 2) / (1 - length), 0, 1);
        _view.Stop();
        _view.Position = position;
    }
}
