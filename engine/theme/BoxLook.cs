namespace Engine;

/// <summary>
/// The appearance of a panel: round corners, a gradient from top to bottom, a stroke along the inside of the edge, and
/// a soft shadow. Lengths are in units of the interface. In the theme, colours are given by name.
/// </summary>
public sealed class BoxLook
{
    /// <summary>A plain white rectangle, which is coloured when it is drawn.</summary>
    public static readonly BoxLook Plain = new(Color.White);

    [Authored] private string _fill = "white";
    [Authored] private string? _fillBelow;
    [Authored] private float _radius;

    /// <summary>1 for round corners, 0 for others: lower left, upper left, upper right, lower right.</summary>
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

    /// <summary>The colour at the lower edge, if it is different.</summary>
    public Color? FillBelow { get; private set; }

    /// <summary>
    /// Lower left, upper left, upper right, lower right. Radii that are too large are limited to a half circle.
    /// </summary>
    public Vector4 Radii => _radius * _roundCorners;

    public float Stroke => _stroke;

    public Color StrokeColor { get; private set; }

    public Color ShadowColor { get; private set; }

    /// <summary>The distance over which the shadow fades out around the edge.</summary>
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
