namespace Engine.Desktop;

/// <summary>Letters of one face in one size and one outline.</summary>
internal sealed class GlyphSet(Face face, float size, float fatter, float softness)
{
    public readonly Dictionary<int, Glyph> Glyphs = [];

    public Face Face => face;
    public float Size => size;
    public float Fatter => fatter;
    public float Softness => softness;

    /// <summary>The set whose letters are used instead, while this size may only be needed for a moment.</summary>
    public GlyphSet? Similar { get; set; }

    /// <summary>The frame in which this size was last wanted.</summary>
    public int AskedAt { get; set; }
}
