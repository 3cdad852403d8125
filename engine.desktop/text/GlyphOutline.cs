/*
 * Reads a letter's curves from the tables of a TrueType font and flattens them into lines. Trace
 * first refits the heights if the face or size has changed, then walks the glyph: one made of
 * parts recurses with a combined matrix, while a simple one is decoded into corners, which
 * TraceCurves joins. Lines and bounds belong to the object and are overwritten by the next Trace,
 * so use them before that.
 */
using System.Buffers.Binary;

namespace Engine.Desktop;

/// <summary>
/// The outline of a letter at a size, as straight lines in pixels around its origin. Heights are moved a little so that
/// the tops and bottoms of letters lie between two rows of pixels; without that small text looks grey.
/// </summary>
internal sealed class GlyphOutline
{
    private const int OnCurve = 1, ShortX = 2, ShortY = 4, Repeats = 8, SameX = 16, SameY = 32;
    private const int WordArguments = 1, ArgumentsAreOffsets = 2, HasScale = 8, MoreParts = 32, HasTwoScales = 64, HasMatrix = 128;

    private readonly List<(Vector2 From, Vector2 To)> _lines = [];
    /// <summary>
    /// Exact heights and the heights they are moved to, in pixels. From strictly ascends, which
    /// Fitted needs for its search and its division.
    /// </summary>
    private readonly List<(float From, float To)> _heights = [];
    private readonly List<(Vector2 At, bool OnCurve)> _corners = [];
    private Face _face = null!;
    private float _scale, _shift;

    public IReadOnlyList<(Vector2 From, Vector2 To)> Lines => _lines;

    /// <summary>
    /// A letter without lines, such as a space, leaves Min at the largest float and Max at the
    /// smallest, so check Lines first.
    /// </summary>
    public Vector2 Min { get; private set; }

    public Vector2 Max { get; private set; }

    /// <param name="shift">The distance of the letter's origin from the left edge of its pixel, 0 to 1.</param>
    public void Trace(Face face, int character, float size, float shift)
    {
        if (face != _face || _scale != face.Unit * size)
            FitHeights(face, size);
        _shift = shift;
        _lines.Clear();
        Min = new Vector2(float.MaxValue);
        Max = new Vector2(float.MinValue);
        Trace(face.GlyphOf(character), Matrix3x2.Identity, 0);
    }

    /// <summary>Finds the heights at which letters end at the top and bottom, and the nearest rows of pixels.</summary>
    private void FitHeights(Face face, float size)
    {
        // Set before the calls of Fit, because Top and Bottom read their letters through Glyph,
        // which uses this field.
        _face = face;
        _scale = face.Unit * size;
        _heights.Clear();
        Fit(Bottom('p'));
        // Round letters reach a little further than flat ones; both end at the same row.
        Fit(Bottom('o'), 0);
        Fit(0, 0);
        Fit(Top('x'));
        // With x at 7.4 pixels and o at 7.6, both go to row 7; rounded by itself, o would go to 8.
        Fit(Top('o'), MathF.Round(Top('x') * _scale));
        Fit(Top('H'));
        Fit(Top('O'), MathF.Round(Top('H') * _scale));
        Fit(Top('d'));

        float Top(char letter) => Short(Glyph(face.GlyphOf(letter)), 8);

        float Bottom(char letter) => Short(Glyph(face.GlyphOf(letter)), 4);

        void Fit(float height, float? row = null)
        {
            // A height that isn't above the previous one is dropped. The first is always added, so
            // the list is never empty.
            if (_heights.Count == 0 || height * _scale > _heights[^1].From)
                _heights.Add((height * _scale, row ?? MathF.Round(height * _scale)));
        }
    }

    /// <summary>
    /// Moves a height in proportion between its two neighbours in the list: if 0 stays and 7.4 goes
    /// to 7, then 3.7 goes to 3.5. Below the first and above the last, it moves as far as that one.
    /// </summary>
    private float Fitted(float y)
    {
        var last = _heights[0];
        if (y <= last.From)
            return y + last.To - last.From;
        foreach (var next in _heights)
        {
            if (y < next.From)
                return last.To + (next.To - last.To) * (y - last.From) / (next.From - last.From);
            last = next;
        }

        return y + last.To - last.From;
    }

    /// <summary>
    /// The glyph's bytes lie between its own entry in "loca" and the next; equal entries mean an
    /// empty glyph. Short entries hold half the offset: 100 and 130 stand for bytes 200 to 260.
    /// </summary>
    private ReadOnlySpan<byte> Glyph(int glyph)
    {
        var places = _face.Table("loca");
        var isLong = Short(_face.Table("head"), 50) != 0;
        var start = isLong ? Int(places, 4 * glyph) : 2 * UShort(places, 2 * glyph);
        var end = isLong ? Int(places, 4 * glyph + 4) : 2 * UShort(places, 2 * glyph + 2);
        return _face.Table("glyf")[start..end];
    }

    private void Trace(int glyph, in Matrix3x2 place, int depth)
    {
        var data = Glyph(glyph);
        if (data.IsEmpty)
            return;
        var outlines = Short(data, 0);
        // A negative count marks a glyph made of parts. The depth limit ends the recursion even if
        // a glyph contains itself.
        if (outlines >= 0)
            TraceSimple(data, outlines, place);
        else if (depth < 6)
            TraceParts(data[10..], place, depth);
    }

    /// <summary>Traces a letter that consists of others, such as one with an accent.</summary>
    private void TraceParts(ReadOnlySpan<byte> data, in Matrix3x2 place, int depth)
    {
        int flags;
        do
        {
            flags = UShort(data, 0);
            var glyph = UShort(data, 2);
            var areWords = (flags & WordArguments) != 0;
            var own = Matrix3x2.Identity;
            if ((flags & ArgumentsAreOffsets) != 0)
                own.Translation = areWords ? new(Short(data, 4), Short(data, 6)) : new((sbyte)data[4], (sbyte)data[5]);
            data = data[(areWords ? 8 : 6)..];
            if ((flags & HasScale) != 0)
            {
                own.M11 = own.M22 = Part(data, 0);
                data = data[2..];
            }
            else if ((flags & HasTwoScales) != 0)
            {
                (own.M11, own.M22) = (Part(data, 0), Part(data, 2));
                data = data[4..];
            }
            else if ((flags & HasMatrix) != 0)
            {
                (own.M11, own.M12, own.M21, own.M22) = (Part(data, 0), Part(data, 2), Part(data, 4), Part(data, 6));
                data = data[8..];
            }

            // The part's own matrix applies first, then that of the glyph around it.
            Trace(glyph, own * place, depth + 1);
        }
        while ((flags & MoreParts) != 0);

        // Fixed-point number with 14 binary places: 8192 is 0.5.
        static float Part(ReadOnlySpan<byte> data, int at) => Short(data, at) / 16384f;
    }

    private void TraceSimple(ReadOnlySpan<byte> data, int outlines, in Matrix3x2 place)
    {
        var ends = data.Slice(10, 2 * outlines);
        var count = outlines == 0 ? 0 : UShort(ends, 2 * outlines - 2) + 1;
        var at = 10 + 2 * outlines;
        at += 2 + UShort(data, at);
        Span<byte> flags = count <= 1024 ? stackalloc byte[count] : new byte[count];
        for (var i = 0; i < count; i++)
        {
            var flag = data[at++];
            flags[i] = flag;
            // The byte after a repeated flag counts the further copies. The check of i keeps a run
            // from writing past the last point.
            for (var more = (flag & Repeats) != 0 ? data[at++] : 0; more > 0 && i + 1 < count; more--)
                flags[++i] = flag;
        }

        var x = at;
        var y = at;
        // All x steps are stored before the y steps, so their lengths are added up to find the
        // first y. A step takes one byte if short, none if unchanged, otherwise two.
        foreach (var flag in flags)
            y += (flag & ShortX) != 0 ? 1 : (flag & SameX) != 0 ? 0 : 2;
        // Steps are relative to the previous point, even across outlines, so neither the corner
        // nor i is reset between them.
        Vector2 corner = default;
        for (int outline = 0, i = 0; outline < outlines; outline++)
        {
            _corners.Clear();
            for (; i <= UShort(ends, 2 * outline); i++)
            {
                corner.X += Step(data, ref x, flags[i], ShortX, SameX);
                corner.Y += Step(data, ref y, flags[i], ShortY, SameY);
                // Fitted comes after the matrix, so that parts are fitted at the height where they
                // end up.
                var moved = Vector2.Transform(corner, place) * _scale;
                _corners.Add((new Vector2(moved.X + _shift, Fitted(moved.Y)), (flags[i] & OnCurve) != 0));
            }

            if (_corners.Count > 1)
                TraceCurves();
        }

        static int Step(ReadOnlySpan<byte> data, ref int at, int flag, int isShort, int isSame)
        {
            // For a short step, the "same" bit is the sign: set means positive.
            if ((flag & isShort) != 0)
                return (flag & isSame) != 0 ? data[at++] : -data[at++];
            if ((flag & isSame) != 0)
                return 0;
            at += 2;
            return Short(data, at - 2);
        }
    }

    private void TraceCurves()
    {
        // Between two control points that are not on the curve, their midpoint is on it.
        var (first, isFirstOn) = _corners[0];
        var (last, isLastOn) = _corners[^1];
        // If only the last corner is on the curve, the loop reaches it again and the closing line
        // has no length. If neither is, the last corner is still the bend when the outline is
        // closed.
        var start = isFirstOn ? first : isLastOn ? last : (first + last) / 2;
        var from = start;
        Vector2? bend = null;
        for (var i = isFirstOn ? 1 : 0; i < _corners.Count; i++)
        {
            var (at, isOn) = _corners[i];
            if (isOn)
            {
                Curve(from, bend, at);
                (from, bend) = (at, null);
                continue;
            }

            if (bend is { } before)
            {
                Curve(from, before, (before + at) / 2);
                from = (before + at) / 2;
            }

            bend = at;
        }

        Curve(from, bend, start);
    }

    private void Curve(Vector2 from, Vector2? bend, Vector2 to)
    {
        if (bend is not { } middle)
        {
            Line(from, to);
            return;
        }

        // More steps for a stronger bend, which keeps the lines within a twelfth of a pixel of the
        // curve. From (0, 0) over (4, 4) to (8, 0) the length is 8, so there are 1 + 4 steps.
        var steps = 1 + (int)MathF.Sqrt((from - 2 * middle + to).Length() * 3);
        var last = from;
        for (var i = 1; i <= steps; i++)
        {
            var t = (float)i / steps;
            // The last step takes the exact end, so that rounding leaves no gap before the next
            // curve.
            var at = i == steps ? to : Vector2.Lerp(Vector2.Lerp(from, middle, t), Vector2.Lerp(middle, to, t), t);
            Line(last, at);
            last = at;
        }
    }

    private void Line(Vector2 from, Vector2 to)
    {
        if (from == to)
            return;
        _lines.Add((from, to));
        Min = Vector2.Min(Min, Vector2.Min(from, to));
        Max = Vector2.Max(Max, Vector2.Max(from, to));
    }

    private static ushort UShort(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadUInt16BigEndian(data[at..]);

    private static short Short(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadInt16BigEndian(data[at..]);

    private static int Int(ReadOnlySpan<byte> data, int at) => BinaryPrimitives.ReadInt32BigEndian(data[at..]);
}
