/*
 * Holds the widths and colours of an outline and a glow, set by content or by the longer
 * constructor and only readable from outside.
 */
namespace Engine;

/// <summary>An outline and a glow around letters, in units of the interface.</summary>
public sealed class TextStyle : Asset
{
    [Authored] private Color _outlineColor = Color.Black;
    [Authored] private float _outline;
    [Authored] private Color _glowColor = Color.White;
    [Authored] private float _glow;

    public TextStyle() { }

    /// <summary>
    /// Leaving out the glow colour stores default(Color) here, not the white of the field's
    /// initialiser.
    /// </summary>
    public TextStyle(float outline, Color outlineColor, float glow = 0, Color glowColor = default)
    {
        _outline = outline;
        _outlineColor = outlineColor;
        _glow = glow;
        _glowColor = glowColor;
    }

    public float Outline => _outline;
    public Color OutlineColor => _outlineColor;
    public float Glow => _glow;
    public Color GlowColor => _glowColor;
}
