namespace Engine;

/// <summary>
/// A visible or clickable part of an interface. It fills the rectangle of its object. It is drawn above its parents and
/// below its children.
/// </summary>
public abstract class Graphic : SceneComponent, IClipLook
{
    [Authored] private Color? _color;

    /// <summary>The name of a colour in the theme, used until code sets another one.</summary>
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

    /// <summary>The name of the colour in the theme; null if the colour was set as a value.</summary>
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

    /// <summary>The default if neither a colour nor a role is set.</summary>
    private protected virtual string? DefaultColorRole => null;

    /// <summary>Whether it receives pointers, instead of the elements behind it.</summary>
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

    /// <summary>The area in which it draws, in local space.</summary>
    protected internal virtual Rect Reach => Rect.Rect;

    /// <summary>Adds its items to the list. It is only called after a change.</summary>
    protected internal abstract void Draw(CanvasDrawList list);

    protected void Redraw() => (Transform as UiRect)?.Redraw();

    void IClipLook.SetClipColor(Vector3 color) => Color = new Color(color.X, color.Y, color.Z, Color.A);

    void IClipLook.SetClipAlpha(float alpha) => Color = Color.WithAlpha(alpha);
}
