/*
 * Holds a colour as four floats and converts it to and from hexadecimal text. Components outside 0
 * to 1 are kept by the constructor and the operations; only ToByte limits them, when text is
 * written.
 */
using System.Globalization;

namespace Engine;

/// <summary>A colour with alpha, each component from 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color Lerp(Color from, Color to, float ratio)
    {
        ratio = Math.Clamp(ratio, 0, 1);
        return new(
            from.R + (to.R - from.R) * ratio,
            from.G + (to.G - from.G) * ratio,
            from.B + (to.B - from.B) * ratio,
            from.A + (to.A - from.A) * ratio);
    }

    /// <summary>Eight hexadecimal digits: RRGGBBAA.</summary>
    public string ToHex() => Convert.ToHexString([ToByte(R), ToByte(G), ToByte(B), ToByte(A)]);

    /// <summary>Reads RRGGBBAA or RRGGBB, with or without a "#" before it.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        // Every failing return leaves transparent black, since the default alpha of 1 applies only
        // to the constructor.
        color = default;
        if (text is ['#', ..])
            text = text[1..];
        // Eight digits exactly fill the 32 bits, so the number can't overflow.
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        // Makes room for the missing alpha and sets it to opaque: FF8000 becomes FF8000FF.
        if (text.Length == 6)
            bits = bits << 8 | 0xFF;
        color = new((bits >> 24) / 255f, (bits >> 16 & 0xFF) / 255f, (bits >> 8 & 0xFF) / 255f, (bits & 0xFF) / 255f);
        return true;
    }

    /// <summary>
    /// Without the limits, 1.2 would give 306, which doesn't fit in a byte.
    /// </summary>
    private static byte ToByte(float part) => (byte)MathF.Round(Math.Clamp(part, 0, 1) * 255);

    /// <summary>
    /// Alpha is multiplied too, so White changes nothing.
    /// </summary>
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
