namespace Engine;

/// <summary>Shows the visible part of a list, and scrolls it. It disappears while everything is visible.</summary>
public sealed class ScrollBar : SceneComponent, IPointerDown, IDrag
{
    /// <summary>The shortest thumb that players can still grab.</summary>
    private const float ShortestThumb = 0.08f;

    [Authored] private UiRect _thumb = null!;

    private ScrollView? _view;

    /// <summary>The point where the thumb was grabbed, relative to its middle.</summary>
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

    /// <summary>Updates it after its list has changed.</summary>
    /// <param name="shown">The visible part of the content, 0 to 1.</param>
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
