namespace Engine;

/// <summary>
/// Something of an interface that is seen or touched. It fills the rectangle of its object, above what its parents
/// draw and below its children.
/// </summary>
public abstract class Graphic : SceneComponent, IClipLook
{
    [Authored] private Color? _color;

    /// <summary>A colour of the theme by its name; it holds until code sets another one.</summary>
    [Authored, Themed(ThemePart.Color)] private string? _colorRole;

    [Authored] private bool _takesPointer;

    protected Graphic(bool takesPointer) => _takesPointer = takesPointer;

    public Color Color
    {
        get
        {
            if (_colorRole is null && _color is { } own)
                return own;
            return (_colorRole ?? DefaultColorRole) is { } role ? Theme.BuiltIn.ColorOf(role) : Color.White;
        }
        set
        {
            if (_colorRole is null && _color == value)
                return;
            _colorRole = null;
            _color = value;
            Redraw();
        }
    }

    /// <summary>The colour's name in the theme, or none when it has been set as a value.</summary>
    public string? ColorRole
    {
        get => _colorRole;
        set
        {
            if (_colorRole == value)
                return;
            _colorRole = value;
            Redraw();
        }
    }

    /// <summary>What holds where neither a colour nor a role is set.</summary>
    private protected virtual string? DefaultColorRole => null;

    /// <summary>Pointers over it reach its object and nothing behind.</summary>
    public bool TakesPointer
    {
        get => _takesPointer;
        set
        {
            _takesPointer = value;
            Redraw();
        }
    }

    public UiRect Rect => Transform as UiRect
        ?? throw new InvalidOperationException($"{this} needs an object with a {nameof(UiRect)} as its transform.");

    /// <summary>Everything that it draws lies in here, in local space.</summary>
    protected internal virtual Rect Reach => Rect.Rect;

    /// <summary>Writes what is to be seen; called only after a change.</summary>
    protected internal abstract void Draw(CanvasDrawList list);

    protected void Redraw() => (Transform as UiRect)?.Redraw();

    void IClipLook.SetClipColor(Vector3 color) => Color = new Color(color.X, color.Y, color.Z, Color.A);

    void IClipLook.SetClipAlpha(float alpha) => Color = Color.WithAlpha(alpha);
}
