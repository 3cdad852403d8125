namespace Engine;

/// <summary>
/// Shows a picture or, without a <see cref="Sprite"/>, a panel with the <see cref="Look"/> of the theme or a plain
/// colour. If the sprite has a border, only the parts between its corners are stretched.
/// </summary>
public sealed class Image() : Graphic(takesPointer: true)
{
    [Authored] private Sprite? _sprite;
    [Authored, Themed(ThemePart.Panel)] private string? _look;
    [Authored] private float _fill = 1;
    [Authored] private FillFrom _fillFrom;
    [Authored] private bool _keepsShape;

    /// <summary>
    /// Like <see cref="KeepsShape"/>, but the sprite covers the whole rectangle, and what extends beyond it is cut off.
    /// </summary>
    [Authored] private bool _covers;

    private BoxLook? _box;

    public Sprite? Sprite
    {
        get => _sprite;
        set
        {
            if (_sprite == value)
                return;
            _sprite = value;
            Redraw();
        }
    }

    /// <summary>The name of a panel in the theme. A sprite gets the same round corners.</summary>
    public string? Look
    {
        get => _look;
        set
        {
            if (_look == value)
                return;
            _look = value;
            _box = null;
            Redraw();
        }
    }

    /// <summary>The panel itself, from the theme or set by code.</summary>
    public BoxLook Box
    {
        get => _box ??= _look is null ? BoxLook.Plain : Theme.BuiltIn.Panel(_look);
        set
        {
            _box = value;
            Redraw();
        }
    }

    /// <summary>The part that is shown, 0 to 1.</summary>
    public float Fill
    {
        get => _fill;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_fill == value)
                return;
            _fill = value;
            Redraw();
        }
    }

    public FillFrom FillFrom
    {
        get => _fillFrom;
        set
        {
            _fillFrom = value;
            Redraw();
        }
    }

    /// <summary>Whether the sprite keeps its proportions: it is centred, as large as it fits.</summary>
    public bool KeepsShape
    {
        get => _keepsShape;
        set
        {
            _keepsShape = value;
            Redraw();
        }
    }

    protected internal override Rect Reach
    {
        get
        {
            var rect = Rect.Rect;
            var around = _sprite is null && Box.ShadowColor.A > 0 ? Box.ShadowSize + Box.ShadowOffset.Length() : 0;
            return new Rect(rect.X - around, rect.Y - around, rect.Width + 2 * around, rect.Height + 2 * around);
        }
    }

    protected internal override void Draw(CanvasDrawList list)
    {
        if (_fill <= 0)
            return;
        var area = Rect.Rect;
        if (_fill >= 1 || _fillFrom == FillFrom.Around)
        {
            Draw(list, area, _fill);
            return;
        }

        var part = _fillFrom switch
        {
            FillFrom.Left => area with { Width = area.Width * _fill },
            FillFrom.Right => new Rect(area.Right - area.Width * _fill, area.Y, area.Width * _fill, area.Height),
            FillFrom.Bottom => area with { Height = area.Height * _fill },
            _ => new Rect(area.X, area.Top - area.Height * _fill, area.Width, area.Height * _fill),
        };
        var before = list.BeginCut(part);
        Draw(list, area, 1);
        list.EndCut(before);
    }

    private void Draw(CanvasDrawList list, Rect area, float turn)
    {
        if (_sprite is null)
        {
            list.AddBox(area, Box, Color, turn);
            return;
        }

        var picture = _sprite.Area;
        if (_sprite.Border != Vector4.Zero && turn >= 1)
        {
            DrawNineParts(list, area, picture);
            return;
        }

        if (_covers && picture.Height > 0 && area.Height > 0)
        {
            var shown = area.Size * MathF.Min(picture.Width / area.Width, picture.Height / area.Height);
            picture = Engine.Rect.Between(picture.Center - shown / 2, picture.Center + shown / 2);
        }

        if (_keepsShape && picture.Height > 0 && area.Height > 0)
        {
            var size = picture.Size * MathF.Min(area.Width / picture.Width, area.Height / picture.Height);
            area = Engine.Rect.Between(area.Center - size / 2, area.Center + size / 2);
        }

        list.AddPicture(area, _sprite.Texture, SourceOf(picture), Color, turn, Box.Radii);
    }

    private void DrawNineParts(CanvasDrawList list, Rect area, Rect picture)
    {
        var border = _sprite!.Border;
        // A border that is wider than the rectangle is scaled down.
        var scale = 100 / _sprite.PixelsPerUnit;
        scale = MathF.Min(scale, area.Width / MathF.Max(border.X + border.Z, 0.001f));
        scale = MathF.Min(scale, area.Height / MathF.Max(border.Y + border.W, 0.001f));
        ReadOnlySpan<float> x = [area.Left, area.Left + border.X * scale, area.Right - border.Z * scale, area.Right];
        ReadOnlySpan<float> y = [area.Bottom, area.Bottom + border.Y * scale, area.Top - border.W * scale, area.Top];
        ReadOnlySpan<float> u = [picture.Left, picture.Left + border.X, picture.Right - border.Z, picture.Right];
        ReadOnlySpan<float> v = [picture.Bottom, picture.Bottom + border.Y, picture.Top - border.W, picture.Top];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var part = Engine.Rect.Between(new(x[column], y[row]), new(x[column + 1], y[row + 1]));
                if (part.Width > 0.001f && part.Height > 0.001f)
                    list.AddPicture(part, _sprite.Texture, SourceOf(Engine.Rect.Between(new(u[column], v[row]), new(u[column + 1], v[row + 1]))), Color);
            }
        }
    }

    private Rect SourceOf(Rect pixels)
    {
        var texture = _sprite!.Texture;
        return new Rect(pixels.X / texture.Width, pixels.Y / texture.Height, pixels.Width / texture.Width, pixels.Height / texture.Height);
    }
}
