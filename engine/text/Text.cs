namespace Engine;

/// <summary>
/// A text on a canvas. Its <see cref="Role"/> in the theme determines size and weight, unless they are set here. The
/// text can contain the tags "&lt;color=#RRGGBB&gt;" and "&lt;mspace=n&gt;" (every letter is n units wide).
/// </summary>
public sealed class Text() : Graphic(takesPointer: false), IPreferredSize
{
    private const string DefaultRole = "body";

    [Authored] private string _content = "";
    [Authored, Themed(ThemePart.Text)] private string _role = DefaultRole;
    [Authored] private float? _size;
    [Authored] private FaceWeight? _weight;
    [Authored] private Align _align;
    [Authored] private TextStyle? _style;
    [Authored] private bool _markup = true;
    [Authored] private bool? _wraps;
    [Authored] private TextFit? _fit;

    /// <summary>
    /// The name of a spacing in the theme, or one for the sides and one for top and bottom: the distance of the text to
    /// the edges.
    /// </summary>
    [Authored, Themed(ThemePart.Spacing)] private string? _inset;

    /// <summary>The distance between lines, relative to the size.</summary>
    [Authored] private float _lineSpacing = 1;

    private readonly TextLayout _layout = new();
    private bool _isRead;
    private Vector2? _arrangedFor;

    public string Content
    {
        get => _content;
        set
        {
            if (_content == value)
                return;
            _content = value;
            Reread();
        }
    }

    /// <summary>The name of its role in the theme, which determines size, weight and colour.</summary>
    public string Role
    {
        get => _role;
        set
        {
            _role = value;
            Reread();
        }
    }

    /// <summary>From ascent to descent.</summary>
    public float Size
    {
        get => _size ?? Theme.BuiltIn.Text(_role).Size;
        set
        {
            if (_size == value)
                return;
            _size = value;
            Rearrange();
        }
    }

    public FaceWeight Weight
    {
        get => _weight ?? Theme.BuiltIn.Text(_role).Weight;
        set
        {
            _weight = value;
            Reread();
        }
    }

    public Align Align
    {
        get => _align;
        set
        {
            _align = value;
            Rearrange();
        }
    }

    /// <summary>Outline and glow.</summary>
    public TextStyle? Style
    {
        get => _style;
        set
        {
            _style = value;
            Redraw();
        }
    }

    /// <summary>Whether tags are interpreted. Switch it off for texts by players, who could otherwise use them.</summary>
    public bool Markup
    {
        get => _markup;
        set
        {
            _markup = value;
            Reread();
        }
    }

    /// <summary>Whether lines break at the width of the rectangle. The default depends on the role.</summary>
    public bool Wraps
    {
        get => _wraps ?? !Theme.BuiltIn.Text(_role).IsOneLine;
        set
        {
            _wraps = value;
            Rearrange();
        }
    }

    /// <summary>
    /// What happens if the text is too long. The default depends on the role: texts that have to stay on one line
    /// shrink.
    /// </summary>
    public TextFit Fit
    {
        get => _fit ?? (Theme.BuiltIn.Text(_role).IsOneLine ? TextFit.Shrink : TextFit.Overflow);
        set
        {
            _fit = value;
            Rearrange();
        }
    }

    /// <summary>The width of the text without additional line breaks.</summary>
    public float PreferredWidth => Read().WidthAt(Size) + Inset.Size.X;

    /// <summary>The height of all lines at the current width.</summary>
    public float PreferredHeight
    {
        get
        {
            _arrangedFor = null;
            return Read().HeightAt(Size, Wraps ? Room.X : float.PositiveInfinity, Fit, _lineSpacing) + Inset.Size.Y;
        }
    }

    private protected override string? DefaultColorRole => Theme.BuiltIn.Text(_role).Color;

    protected internal override Rect Reach
    {
        get
        {
            var (corner, text) = (UpperLeft, Arranged().Area);
            var around = _style is null ? 0 : _style.Outline + _style.Glow;
            return new Rect(corner.X + text.X - around, corner.Y + text.Y - around, text.Width + 2 * around, text.Height + 2 * around);
        }
    }

    /// <summary>The position of the cursor before a character, in local space, at the middle of the line.</summary>
    public Vector2 PointBefore(int index) => Arranged().PointBefore(index) + UpperLeft;

    /// <summary>The index of the character nearest to a point in local space, or of the end.</summary>
    public int IndexAt(Vector2 point) => Arranged().IndexAt(point - UpperLeft, _content.Length);

    protected internal override void Draw(CanvasDrawList list)
    {
        var layout = Arranged();
        var face = Face.Of(Weight);
        var color = Color;
        if (_style is { Glow: > 0 })
        {
            list.BeginGlyphs(face, layout.Size, _style.Outline, _style.Glow);
            layout.Write(list, UpperLeft, _style.GlowColor.WithAlpha(_style.GlowColor.A * color.A), flat: true);
        }

        if (_style is { Outline: > 0 })
        {
            list.BeginGlyphs(face, layout.Size, _style.Outline);
            layout.Write(list, UpperLeft, _style.OutlineColor.WithAlpha(_style.OutlineColor.A * color.A), flat: true);
        }

        list.BeginGlyphs(face, layout.Size);
        layout.Write(list, UpperLeft, color, flat: false);
    }

    private Insets Inset => _inset is null ? default : Theme.BuiltIn.Insets(_inset);

    private Vector2 Room => Vector2.Max(Rect.Size - Inset.Size, Vector2.Zero);

    private Vector2 UpperLeft => new(Rect.Rect.Left + Inset.Left, Rect.Rect.Top - Inset.Top);

    private TextLayout Read()
    {
        if (!_isRead)
        {
            _layout.Read(_content, Face.Of(Weight), _markup, Theme.BuiltIn.Text(_role).HasEvenDigits);
            _isRead = true;
            _arrangedFor = null;
        }

        return _layout;
    }

    private TextLayout Arranged()
    {
        Read();
        var room = Room;
        if (_arrangedFor != room)
        {
            _layout.Arrange(room, Size, _align, Fit, Wraps, _lineSpacing);
            _arrangedFor = room;
        }

        return _layout;
    }

    private void Reread()
    {
        _isRead = false;
        Rearrange();
    }

    private void Rearrange()
    {
        _arrangedFor = null;
        Redraw();
        (Transform as UiRect)?.PreferredSizeChanged();
    }
}
