namespace Engine;

public enum SpriteMasking
{
    No,
    Inside,
    Outside,
}

/// <summary>Draws a picture in the scene, in the plane of its object's x and y axes.</summary>
public sealed class SpriteRenderer : Renderer
{
    [Authored] private Sprite? _sprite;
    [Authored] private Color _color = Color.White;
    [Authored] private Vector2 _drawSize;
    [Authored] private SpriteMasking _masked;

    public Sprite? Sprite
    {
        get => _sprite;
        set => _sprite = value;
    }

    public Color Color
    {
        get => _color;
        set => _color = value;
    }

    /// <summary>The size in units, before the scale of the object. Zero is the picture's own size.</summary>
    public Vector2 DrawSize
    {
        get => _drawSize != Vector2.Zero || _sprite is null ? _drawSize : _sprite.Area.Size / _sprite.PixelsPerUnit;
        set => _drawSize = value;
    }

    public SpriteMasking Masked
    {
        get => _masked;
        set => _masked = value;
    }

    public override void SetClipColor(Vector3 color) => Color = new Color(color.X, color.Y, color.Z, Color.A);

    public override void SetClipAlpha(float alpha) => Color = Color.WithAlpha(alpha);
}
