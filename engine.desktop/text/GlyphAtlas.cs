using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// A texture with the letters on the screen. Each is painted in its size when it is first needed. If the texture is full,
/// all are removed, and those still in use are painted again at once.
/// </summary>
internal sealed unsafe class GlyphAtlas : IDisposable
{
    public const int Size = 2048;

    /// <summary>The number of horizontal positions within a pixel. A letter is painted separately for each.</summary>
    private const int Shifts = 4;

    /// <summary>
    /// Sizes and outlines are rounded to eighths of a pixel, because smaller differences are invisible, and each size needs
    /// its own letters.
    /// </summary>
    private const int Steps = 8;

    private const int MostSets = 400;

    /// <summary>
    /// Free pixels around each letter. A letter that is drawn larger or smaller also shows the first of them, blended
    /// with the second; without the second, remains of discarded letters would be visible.
    /// </summary>
    private const int Margin = 2;

    private readonly Dictionary<(FaceWeight, float Size, float Fatter, float Softness), GlyphSet> _sets = [];
    private readonly GlyphPainter _painter = new();
    private byte[] _framed = [];
    private int _x, _y, _rowHeight;
    private int _frame;

    public GlyphAtlas()
    {
        Texture = Rlgl.LoadTexture(null, Size, Size, PixelFormat.UncompressedGrayscale, 1);
        // For letters of a similar size. Those of the right size are on whole pixels, so the filter doesn't change them.
        Raylib.SetTextureFilter(new Texture2D { Id = Texture, Mipmaps = 1 }, TextureFilter.Bilinear);
        Clear();
    }

    public uint Texture { get; }

    public void BeginFrame()
    {
        _frame++;
        if (_sets.Count <= MostSets)
            return;
        // A growing text has left an empty set for each of its sizes.
        foreach (var (name, set) in _sets)
        {
            if (set.Glyphs.Count == 0)
                _sets.Remove(name);
        }
    }

    public void Clear()
    {
        _sets.Clear();
        (_x, _y, _rowHeight) = (0, 0, 0);
    }

    /// <summary>
    /// Finds the letters of a size. A new size may only be needed for a moment, as in a growing text. So it first uses the
    /// letters of a similar size, and gets its own if it is also needed in the next frame.
    /// </summary>
    public GlyphSet Find(Face face, float size, float fatter, float softness)
    {
        (size, fatter, softness) = (Rounded(size), Rounded(fatter), Rounded(softness));
        ref var set = ref CollectionsMarshal.GetValueRefOrAddDefault(_sets, (face.Weight, size, fatter, softness), out _);
        if (set is null)
        {
            set = new GlyphSet(face, size, fatter, softness);
            set.Similar = FindSimilar(set);
        }
        else if (set.AskedAt == _frame - 1)
        {
            set.Similar = null;
        }

        set.AskedAt = _frame;
        return set.Similar ?? set;
    }

    /// <param name="x">The position of the letter's origin, of which only the fraction counts.</param>
    /// <returns>False if the texture is full.</returns>
    public bool TryFind(GlyphSet set, int character, float x, out Glyph glyph)
    {
        var shift = (int)((x - MathF.Floor(x)) * Shifts);
        ref var known = ref CollectionsMarshal.GetValueRefOrAddDefault(set.Glyphs, character * Shifts + shift, out var isKnown);
        if (!isKnown && !TryPaint(set, character, (float)shift / Shifts, out known))
        {
            glyph = default;
            return false;
        }

        glyph = known;
        return true;
    }

    /// <summary>The size of the letters that are used for this size.</summary>
    public static float Rounded(float pixels) => MathF.Round(pixels * Steps) / Steps;

    public void Dispose() => Rlgl.UnloadTexture(Texture);

    private GlyphSet? FindSimilar(GlyphSet wanted)
    {
        GlyphSet? best = null;
        foreach (var set in _sets.Values)
        {
            if (set is null || set.Similar is not null || set.Face != wanted.Face || set.Glyphs.Count == 0)
                continue;
            var ratio = set.Size / wanted.Size;
            // An outline grows with its letters.
            if (ratio is < 0.7f or > 1.5f || MathF.Abs(set.Fatter / ratio - wanted.Fatter) > 0.3f || MathF.Abs(set.Softness / ratio - wanted.Softness) > 1)
                continue;
            if (best is null || MathF.Abs(set.Size - wanted.Size) < MathF.Abs(best.Size - wanted.Size))
                best = set;
        }

        return best;
    }

    private bool TryPaint(GlyphSet set, int character, float shift, out Glyph glyph)
    {
        _painter.Paint(set.Face, character, set.Size, shift, set.Fatter, set.Softness);
        var (width, height) = (_painter.Width, _painter.Height);
        glyph = default;
        if (width == 0)
            return true;
        var (fullWidth, fullHeight) = (width + 2 * Margin, height + 2 * Margin);
        if (_x + fullWidth > Size)
        {
            _x = 0;
            _y += _rowHeight;
            _rowHeight = 0;
        }

        if (_y + fullHeight > Size || fullWidth > Size)
            return false;
        fixed (byte* pixels = Framed(width, height))
            Rlgl.UpdateTexture(Texture, _x, _y, fullWidth, fullHeight, PixelFormat.UncompressedGrayscale, pixels);
        glyph = new Glyph(new Vector2(_x + Margin, _y + Margin), new Vector2(width, height), new Vector2(_painter.Corner.X, _painter.Corner.Y));
        _x += fullWidth;
        _rowHeight = Math.Max(_rowHeight, fullHeight);
        return true;
    }

    /// <summary>The painted letter with its margin.</summary>
    private byte[] Framed(int width, int height)
    {
        var stride = width + 2 * Margin;
        if (_framed.Length < stride * (height + 2 * Margin))
            _framed = new byte[stride * (height + 2 * Margin) * 2];
        Array.Clear(_framed);
        for (var row = 0; row < height; row++)
            _painter.Pixels.Slice(row * width, width).CopyTo(_framed.AsSpan((row + Margin) * stride + Margin));
        return _framed;
    }
}
