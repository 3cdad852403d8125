namespace Engine;

/// <summary>A colour with alpha, each part from 0 to 1. Not premultiplied.</summary>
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

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
