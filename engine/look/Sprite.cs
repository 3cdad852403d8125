namespace Engine;

/// <summary>A part of a picture.</summary>
public sealed class Sprite : Asset
{
    [Authored] private Texture _texture = null!;

    /// <summary>In pixels, from the lower left corner of the picture. Without a size, it is the whole picture.</summary>
    [Authored] private Rect _area;

    /// <summary>Left, bottom, right, top, in pixels: the borders that keep their widths when the sprite is stretched.</summary>
    [Authored] private Vector4 _border;

    [Authored] private Vector2 _pivot = new(0.5f, 0.5f);

    /// <summary>The number of pixels for one unit in the scene.</summary>
    [Authored] private float _pixelsPerUnit = 100;

    public Sprite() { }

    public Sprite(Texture texture, Rect area = default, Vector4 border = default)
    {
        _texture = texture;
        _area = area;
        _border = border;
        Name = texture.Name;
    }

    public Texture Texture => _texture;
    public Rect Area => _area.Width > 0 ? _area : new Rect(0, 0, _texture.Width, _texture.Height);
    public Vector4 Border => _border;
    public Vector2 Pivot => _pivot;
    public float PixelsPerUnit => _pixelsPerUnit;
}
