using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>
/// Breaks a text into lines and determines the position of each letter. The window draws exactly this, so texts wrap
/// the same way in tests. Reading a new text allocates nothing once the arrays are large enough.
/// </summary>
internal sealed class TextLayout
{
    private const float SmallestPart = 0.5f;

    /// <summary>A last line shorter than this part of the width looks forgotten.</summary>
    private const float LoneWord = 0.3f;

    /// <summary>Lines shorter than this part of the width look as if they broke too early.</summary>
    private const float Narrowest = 0.8f;

    private const int Dots = '…';

    private readonly List<Letter> _letters = [];
    private readonly List<Line> _lines = [];
    private readonly List<Color> _colors = [];
    private readonly List<float> _cells = [];
    private Face _face = null!;
    private float _lineHeight, _across;
    private Vector2 _room;
    private bool _isCut, _evenDigits;

    /// <summary>A letter of the text: its advance for size 1, and what tags determine.</summary>
    /// <param name="Index">Its index in the text.</param>
    /// <param name="Cell">A fixed advance in units; below 0 for the letter's own.</param>
    private readonly record struct Letter(int Character, int Index, float Advance, float Cell, Color? Color);

    private record struct Line(int First, int End, float Width);

    /// <summary>The resulting size of the letters.</summary>
    public float Size { get; private set; }

    /// <summary>The area of the text, relative to the upper left corner of the available space, with y pointing up.</summary>
    public Rect Area { get; private set; }

    /// <summary>Takes in a text.</summary>
    /// <param name="markup">Whether tags mean something.</param>
    /// <param name="evenDigits">Whether all digits have the same width.</param>
    public void Read(string text, Face face, bool markup, bool evenDigits)
    {
        _face = face;
        _evenDigits = evenDigits;
        _letters.Clear();
        _colors.Clear();
        _cells.Clear();
        for (var i = 0; i < text.Length;)
        {
            if (markup && text[i] == '<' && ReadTag(text.AsSpan(i)) is > 0 and var length)
            {
                i += length;
                continue;
            }

            var status = Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out var used);
            var character = status == System.Buffers.OperationStatus.Done ? rune.Value : Rune.ReplacementChar.Value;
            if (character != '\r')
                Append(character, i);
            i += used;
        }
    }

    /// <summary>The width of the longest line without additional line breaks.</summary>
    public float WidthAt(float size)
    {
        var (widest, start) = (0f, 0);
        for (var i = 0; i <= _letters.Count; i++)
        {
            if (i < _letters.Count && _letters[i].Character != '\n')
                continue;
            widest = MathF.Max(widest, WidthOf(start, i, size));
            start = i + 1;
        }

        return widest;
    }

    /// <summary>The height of all lines at a width, at the size that the text shrinks to there.</summary>
    public float HeightAt(float size, float width, TextFit fit, float lineSpacing)
    {
        if (fit == TextFit.Shrink)
            size = Shrink(new Vector2(width, float.PositiveInfinity), size, wraps: true, lineSpacing);
        Break(size, width);
        return HeightOf(_lines.Count, size, lineSpacing);
    }

    /// <summary>Positions the letters in the available space.</summary>
    public void Arrange(Vector2 room, float size, Align align, TextFit fit, bool wraps, float lineSpacing)
    {
        var width = wraps ? room.X : float.PositiveInfinity;
        if (fit == TextFit.Shrink)
            size = Shrink(room, size, wraps, lineSpacing);
        Break(size, width);
        _isCut = false;
        if (fit != TextFit.Overflow)
            Cut(room, size, lineSpacing);
        Size = size;
        _room = room;
        _across = align.Across();
        _lineHeight = size * lineSpacing;
        var height = HeightOf(_lines.Count, size, lineSpacing);
        var top = -(room.Y - height) * align.Down();
        var widest = 0f;
        foreach (var line in _lines)
            widest = MathF.Max(widest, line.Width);
        Area = new Rect((room.X - widest) * _across, top - height, widest, height);
    }

    /// <summary>Draws the letters positioned by the last <see cref="Arrange"/>.</summary>
    /// <param name="corner">The upper left corner of the available space.</param>
    /// <param name="flat">Whether all letters get this colour, even if tags set another one.</param>
    public void Write(CanvasDrawList list, Vector2 corner, Color color, bool flat)
    {
        for (var i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            var x = LeftOf(line);
            var y = BaselineOf(i);
            for (var at = line.First; at < line.End; at++)
            {
                var letter = _letters[at];
                x += KerningBefore(at, line.First, Size);
                var advance = AdvanceOf(letter, Size);
                // With another advance than their own, letters are centred.
                var inset = HasOwnAdvance(letter) ? 0 : (advance - _face.AdvanceOf(letter.Character) * Size) / 2;
                if (!IsBlank(letter.Character))
                    list.AddGlyph(letter.Character, corner + new Vector2(x + inset, y), flat || letter.Color is not { } own ? color : own.WithAlpha(own.A * color.A));
                x += advance;
            }

            if (_isCut && i == _lines.Count - 1)
                list.AddGlyph(Dots, corner + new Vector2(x, y), color);
        }
    }

    /// <summary>
    /// The position of the cursor before a character, relative to the upper left corner, at the middle of the line.
    /// </summary>
    public Vector2 PointBefore(int index)
    {
        for (var i = _lines.Count - 1; i >= 0; i--)
        {
            var line = _lines[i];
            if (i > 0 && (line.First >= _letters.Count || _letters[line.First].Index > index))
                continue;
            var end = line.First;
            while (end < line.End && _letters[end].Index < index)
                end++;
            return new Vector2(LeftOf(line) + WidthOf(line.First, end, Size, trim: false), BaselineOf(i) + (_face.Ascent - 0.5f) * Size);
        }

        return default;
    }

    /// <summary>The index in the text that is nearest to a point.</summary>
    public int IndexAt(Vector2 point, int textLength)
    {
        if (_lines.Count == 0)
            return textLength;
        var row = Math.Clamp((int)((Area.Top - point.Y) / _lineHeight), 0, _lines.Count - 1);
        var line = _lines[row];
        var x = LeftOf(line);
        for (var at = line.First; at < line.End; at++)
        {
            x += KerningBefore(at, line.First, Size);
            var advance = AdvanceOf(_letters[at], Size);
            if (point.X < x + advance / 2)
                return _letters[at].Index;
            x += advance;
        }

        return line.End < _letters.Count ? _letters[line.End].Index : textLength;
    }

    // ---- reading

    private void Append(int character, int index) => _letters.Add(new Letter(
        character, index,
        character is '\n' or '\u200B' ? 0 : IsEven(character) ? _face.WidestDigit : _face.AdvanceOf(character),
        _cells.Count > 0 ? _cells[^1] : -1,
        _colors.Count > 0 ? _colors[^1] : null));

    /// <summary>The length of the tag at the start of the text; 0 if there is none.</summary>
    private int ReadTag(ReadOnlySpan<char> text)
    {
        var end = text.IndexOf('>');
        if (end < 0)
            return 0;
        var tag = text[1..end];
        if (tag.SequenceEqual("/color") && _colors.Count > 0)
            _colors.RemoveAt(_colors.Count - 1);
        else if (tag.SequenceEqual("/mspace") && _cells.Count > 0)
            _cells.RemoveAt(_cells.Count - 1);
        else if (tag.StartsWith("color=#") && Color.TryParse(tag[7..], out var color))
            _colors.Add(color);
        else if (tag.StartsWith("mspace=") && float.TryParse(tag[7..], NumberStyles.Float, CultureInfo.InvariantCulture, out var cell) && cell >= 0)
            _cells.Add(cell);
        else
            return 0;
        return end + 1;
    }

    // ---- lines

    private void Break(float size, float width)
    {
        BreakAt(size, width);
        var lines = _lines.Count;
        if (lines < 2 || _lines[^1].Width >= width * LoneWord || _lines[^1].First == 0 || _letters[_lines[^1].First - 1].Character == '\n')
            return;
        // To avoid a single word in the last line, the lines above end earlier, as long as this adds no line.
        var narrower = width;
        do
        {
            narrower -= width * 0.04f;
            BreakAt(size, narrower);
        }
        while (_lines.Count == lines && _lines[^1].Width < width * LoneWord && narrower > width * Narrowest);
        if (_lines.Count != lines)
            BreakAt(size, narrower + width * 0.04f);
    }

    private void BreakAt(float size, float width)
    {
        _lines.Clear();
        // The tolerance is for rounding errors: a text that fits exactly must not break.
        width += size * 0.001f;
        var start = 0;
        var chance = -1;
        var x = 0f;
        for (var i = 0; i <= _letters.Count; i++)
        {
            if (i == _letters.Count || _letters[i].Character == '\n')
            {
                EndLine(start, i, size);
                start = i + 1;
                chance = -1;
                x = 0;
                continue;
            }

            var letter = _letters[i];
            x += KerningBefore(i, start, size) + AdvanceOf(letter, size);
            var isSpace = IsSpace(letter.Character);
            if (x > width && !isSpace && i > start)
            {
                // A word that is longer than the line is broken at the end of the line.
                var next = chance > start ? chance : i;
                EndLine(start, next, size);
                start = next;
                chance = -1;
                x = WidthOf(start, i + 1, size, trim: false);
            }

            if (IsBreak(letter.Character))
                chance = i + 1;
        }
    }

    private void EndLine(int first, int end, float size) => _lines.Add(new Line(first, end, WidthOf(first, end, size)));

    private float Shrink(Vector2 room, float size, bool wraps, float lineSpacing)
    {
        var (fits, tooLarge) = (size * SmallestPart, size);
        if (Fits(size))
            return size;
        for (var i = 0; i < 8; i++)
        {
            var middle = (fits + tooLarge) / 2;
            if (Fits(middle))
                fits = middle;
            else
                tooLarge = middle;
        }

        return fits;

        bool Fits(float at)
        {
            Break(at, wraps ? room.X : float.PositiveInfinity);
            foreach (var line in _lines)
            {
                if (line.Width > room.X + at * 0.001f)
                    return false;
                // A size at which a word has to be broken does not count as fitting.
                if (wraps && line.End < _letters.Count && line.End > line.First && _letters[line.End].Character != '\n' && !IsBreak(_letters[line.End - 1].Character))
                    return false;
            }

            return HeightOf(_lines.Count, at, lineSpacing) <= room.Y + at * 0.001f;
        }
    }

    private void Cut(Vector2 room, float size, float lineSpacing)
    {
        var most = 1;
        while (most < _lines.Count && HeightOf(most + 1, size, lineSpacing) <= room.Y + size * 0.001f)
            most++;
        if (_lines.Count == 0 || most == _lines.Count && _lines[^1].Width <= room.X + size * 0.001f)
            return;
        _isCut = true;
        _lines.RemoveRange(most, _lines.Count - most);
        var last = _lines[^1];
        var end = last.End;
        var dots = _face.AdvanceOf(Dots) * size;
        while (end > last.First && (WidthOf(last.First, end, size) + dots > room.X || IsSpace(_letters[end - 1].Character)))
            end--;
        _lines[^1] = new Line(last.First, end, WidthOf(last.First, end, size) + dots);
    }

    private static bool IsBlank(int character) => IsSpace(character) || character is '\u00A0' or '\u200B';

    private static bool IsSpace(int character) => character is ' ' or '\t' or '\u3000';

    private static bool IsBreak(int character) => IsSpace(character) || character is '-' or '–' or '/' or '\u200B';

    private static float HeightOf(int lines, float size, float lineSpacing) => lines == 0 ? 0 : size * (1 + (lines - 1) * lineSpacing);

    private float LeftOf(Line line) => (_room.X - line.Width) * _across;

    private float BaselineOf(int row) => Area.Top - row * _lineHeight - _face.Ascent * Size;

    /// <param name="trim">Whether white space at the end doesn't count.</param>
    private float WidthOf(int first, int end, float size, bool trim = true)
    {
        while (trim && end > first && IsSpace(_letters[end - 1].Character))
            end--;
        var width = 0f;
        for (var i = first; i < end; i++)
            width += KerningBefore(i, first, size) + AdvanceOf(_letters[i], size);
        return width;
    }

    private static float AdvanceOf(in Letter letter, float size) => letter.Cell >= 0 ? letter.Cell : letter.Advance * size;

    private float KerningBefore(int at, int first, float size) =>
        at == first || !HasOwnAdvance(_letters[at]) || !HasOwnAdvance(_letters[at - 1]) ? 0 : _face.KerningOf(_letters[at - 1].Character, _letters[at].Character) * size;

    private bool HasOwnAdvance(in Letter letter) => letter.Cell < 0 && !IsEven(letter.Character);

    private bool IsEven(int character) => _evenDigits && character is >= '0' and <= '9';
}
