namespace Engine;

/// <summary>
/// Clips everything below its object to its rectangle, for drawing and for pointers. The edges can be moved inwards.
/// </summary>
public sealed class RectMask : SceneComponent
{
    [Authored] private float _left;
    [Authored] private float _bottom;
    [Authored] private float _right;
    [Authored] private float _top;

    public float Left
    {
        get => _left;
        set => Set(ref _left, value);
    }

    public float Bottom
    {
        get => _bottom;
        set => Set(ref _bottom, value);
    }

    public float Right
    {
        get => _right;
        set => Set(ref _right, value);
    }

    public float Top
    {
        get => _top;
        set => Set(ref _top, value);
    }

    private void Set(ref float edge, float value)
    {
        edge = value;
        (Transform as UiRect)?.Redraw();
    }
}
