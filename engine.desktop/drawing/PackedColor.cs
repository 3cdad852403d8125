namespace Engine.Desktop;

/// <summary>Colours as the graphics card takes them with the corners of a quad: a byte each for red, green, blue and alpha.</summary>
internal static class PackedColor
{
    public static uint Of(Color color)
    {
        return Part(color.R) | Part(color.G) << 8 | Part(color.B) << 16 | Part(color.A) << 24;

        static uint Part(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
    }

    public static uint Premultiplied(Color color) => Of(new Color(color.R * color.A, color.G * color.A, color.B * color.A, color.A));

    /// <summary>A colour without alpha is added to what is behind it, instead of covering it.</summary>
    public static uint Glowing(Color color) => Premultiplied(color) & 0xFFFFFF;
}
