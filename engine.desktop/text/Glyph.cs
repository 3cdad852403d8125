namespace Engine.Desktop;

/// <summary>A painted letter.</summary>
/// <param name="Place">Its lower left corner in the texture, in pixels.</param>
/// <param name="Offset">From the pixel in which the letter's origin lies to its lower left corner.</param>
internal readonly record struct Glyph(Vector2 Place, Vector2 Size, Vector2 Offset)
{
    public Glyph WithEdge() => new(Place - Vector2.One, Size + 2 * Vector2.One, Offset - Vector2.One);
}
