namespace Engine;

/// <summary>Draws the graphics of its object a second time, below the first, moved and in one colour.</summary>
public sealed class Shadow : SceneComponent
{
    [Authored] private Vector2 _offset = new(0, -3);
    [Authored] private Color _color = Color.Black.WithAlpha(0.5f);

    public Vector2 Offset
    {
        get => _offset;
        set
        {
            _offset = value;
            (Transform as UiRect)?.Redraw();
        }
    }

    public Color Color
    {
        get => _color;
        set
        {
            _color = value;
            (Transform as UiRect)?.Redraw();
        }
    }
}
