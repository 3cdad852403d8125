namespace Engine;

/// <summary>
/// How a panel looks: round corners, a fill from top to bottom, a stroke along the inside of the edge, a soft shadow.
/// Lengths are units of the interface. In the theme its colours are names.
/// </summary>
public sealed class BoxLook
{
    /// <summary>A plain white rectangle; it gets its colour where it is drawn.</summary>
    public static readonly BoxLook Plain = new(Color.White);

    [Authored] private string _fill = "white";
    [Authored] private string? _fillBelow;
    [Authored] private float _radius;

    /// <summary>Which corners are round, 1 or 0: lower left, upper left, upper right, lower right.</summary>
    [Authored] private Vector4 _roundCorners = Vector4.One;

    [Authored] private float _stroke;
    [Authored] private string _strokeColor = "white";
    [Authored] private string? _shadowColor;
    [Authored] private float _shadowSize;
    [Authored] private Vector2 _shadowOffset;

    private BoxLook() { }

    public BoxLook(Color fill, float radius = 0, Color? fillBelow = null, float stroke = 0, Color strokeColor = default, Color shadowColor = default, float shadowSize = 0, Vector2 shadowOffset = default)
    {
        Fill = fill;
        FillBelow = fillBelow;
        _radius = radius;
        _stroke = stroke;
        StrokeColor = strokeColor;
        ShadowColor = shadowColor;
        _shadowSize = shadowSize;
        _shadowOffset = shadowOffset;
    }

    /// <summary>The colour at the upper edge.</summary>
    public Color Fill { get; private set; }

    /// <summary>The colour at the lower edge, where it is another one.</summary>
    public Color? FillBelow { get; private set; }

    /// <summary>Lower left, upper left, upper right, lower right. Larger ones than the rectangle allows make a half circle.</summary>
    public Vector4 Radii => _radius * _roundCorners;

    public float Stroke => _stroke;

    public Color StrokeColor { get; private set; }

    public Color ShadowColor { get; private set; }

    /// <summary>How far the shadow fades out around the edge.</summary>
    public float ShadowSize => _shadowSize;

    public Vector2 ShadowOffset => _shadowOffset;

    internal void Resolve(Theme theme)
    {
        Fill = theme.ColorOf(_fill);
        FillBelow = _fillBelow is null ? null : theme.ColorOf(_fillBelow);
        StrokeColor = theme.ColorOf(_strokeColor);
        ShadowColor = _shadowColor is null ? default : theme.ColorOf(_shadowColor);
    }
}
