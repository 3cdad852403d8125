namespace Engine.Desktop;

/// <summary>The light in which something is drawn.</summary>
/// <param name="Fog">The distance at which fog begins, and 1 / the distance from there to where it hides everything.</param>
internal readonly record struct Light(Vector3 Direction, Vector3 Color, Vector3 Ambient, Vector3 Sky, Vector3 Zenith, Vector2 Fog, bool HasShadows)
{
    /// <summary>The light for objects in the interface: from the front, without shadows or fog.</summary>
    public static readonly Light OnCanvas = Of(null) with { Direction = Vector3.Normalize(new(0.45f, -0.7f, 0.7f)), Fog = default, HasShadows = false };

    /// <summary>The light of the scene's sun, or plain daylight if there is none.</summary>
    public static Light Of(Sun? sun)
    {
        var (start, end) = (sun?.FogStart ?? 60, sun?.FogEnd ?? 140);
        return new Light(
            sun?.Direction ?? Vector3.Normalize(new(0.4f, -0.8f, 0.5f)),
            Rgb(sun?.Color ?? new Color(0.92f, 0.86f, 0.74f)),
            Rgb(sun?.Ambient ?? new Color(0.38f, 0.42f, 0.53f)),
            Rgb(sun?.Sky ?? new Color(0.55f, 0.70f, 0.88f)),
            Rgb(sun?.Zenith ?? new Color(0.23f, 0.41f, 0.70f)),
            new Vector2(start, 1 / MathF.Max(end - start, 0.01f)),
            HasShadows: true);
    }

    private static Vector3 Rgb(Color color) => new(color.R, color.G, color.B);
}
