namespace Engine.Desktop;

/// <summary>Turns outlines into pixels: how much of each one a letter covers. The rows run from the lowest up.</summary>
internal sealed class GlyphPainter
{
    private readonly GlyphOutline _outline = new();
    private float[] _cover = new float[64 * 64];
    private float[] _distance = [];
    private byte[] _pixels = new byte[64 * 64];

    /// <summary>The lower left corner of the picture, in pixels from the letter's origin.</summary>
    public (int X, int Y) Corner { get; private set; }

    public int Width { get; private set; }

    public int Height { get; private set; }

    public ReadOnlySpan<byte> Pixels => _pixels.AsSpan(0, Width * Height);

    /// <param name="shift">The distance of the letter's origin from the left edge of its pixel, 0 to 1.</param>
    /// <param name="fatter">The distance by which the letter grows on all sides.</param>
    /// <param name="softness">The distance over which its edge fades, both inside and outside.</param>
    public void Paint(Face face, int character, float size, float shift, float fatter, float softness)
    {
        _outline.Trace(face, character, size, shift);
        if (_outline.Lines.Count == 0)
        {
            Width = Height = 0;
            return;
        }

        var around = fatter + softness + (fatter + softness > 0 ? 1 : 0);
        var (left, bottom) = ((int)MathF.Floor(_outline.Min.X - around), (int)MathF.Floor(_outline.Min.Y - around));
        Corner = (left, bottom);
        Width = (int)MathF.Ceiling(_outline.Max.X + around) - left;
        Height = (int)MathF.Ceiling(_outline.Max.Y + around) - bottom;
        // One more than the pixels: the last line may end on the picture's upper right corner.
        if (_cover.Length < Width * Height + 2)
            _cover = new float[Width * Height * 2];
        if (_pixels.Length < Width * Height)
            _pixels = new byte[Width * Height * 2];
        Array.Clear(_cover, 0, Width * Height + 2);
        var corner = new Vector2(left, bottom);
        foreach (var (from, to) in _outline.Lines)
            Cover(from - corner, to - corner);
        var sum = 0f;
        for (var i = 0; i < Width * Height; i++)
        {
            sum += _cover[i];
            _cover[i] = MathF.Min(MathF.Abs(sum), 1);
        }

        if (around > 0)
            Grow(corner, fatter, softness);
        for (var i = 0; i < Width * Height; i++)
            _pixels[i] = (byte)(_cover[i] * 255 + 0.5f);
    }

    /// <summary>
    /// Adds the area to the right of a line of the outline. For each pixel, only the difference from the previous pixel is
    /// stored; the sum of these differences along a row is the covered part of each pixel.
    /// </summary>
    private void Cover(Vector2 from, Vector2 to)
    {
        if (from.Y == to.Y)
            return;
        var way = from.Y > to.Y ? -1f : 1;
        if (way < 0)
            (from, to) = (to, from);
        var slope = (to.X - from.X) / (to.Y - from.Y);
        var x = from.X;
        for (var row = (int)from.Y; row < Height && row < to.Y; row++)
        {
            var part = MathF.Min(row + 1, to.Y) - MathF.Max(row, from.Y);
            var next = x + slope * part;
            var cover = part * way;
            var (first, last) = x < next ? (x, next) : (next, x);
            x = next;
            var start = (int)first;
            var end = (int)MathF.Ceiling(last);
            var at = row * Width + start;
            if (end <= start + 1)
            {
                var middle = (first + last) / 2 - start;
                _cover[at] += cover * (1 - middle);
                _cover[at + 1] += cover * middle;
                continue;
            }

            // The line crosses several pixels of the row: a triangle in the first and last, slices between.
            var rise = 1 / (last - first);
            var inFirst = 1 - (first - start);
            var inLast = last - end + 1;
            var firstArea = rise * inFirst * inFirst / 2;
            var lastArea = rise * inLast * inLast / 2;
            _cover[at] += cover * firstArea;
            if (end == start + 2)
            {
                _cover[at + 1] += cover * (1 - firstArea - lastArea);
            }
            else
            {
                var second = rise * (inFirst + 0.5f);
                _cover[at + 1] += cover * (second - firstArea);
                for (var i = start + 2; i < end - 1; i++)
                    _cover[at + i - start] += cover * rise;
                var before = second + (end - start - 3) * rise;
                _cover[at + end - 1 - start] += cover * (1 - before - lastArea);
            }

            _cover[at + end - start] += cover * lastArea;
        }
    }

    /// <summary>Computes the edge of the letter again, from the distance of each pixel to the outline.</summary>
    private void Grow(Vector2 corner, float fatter, float softness)
    {
        var reach = fatter + softness + 1;
        if (_distance.Length < Width * Height)
            _distance = new float[Width * Height * 2];
        Array.Fill(_distance, reach * reach, 0, Width * Height);
        foreach (var line in _outline.Lines)
        {
            var (from, to) = (line.From - corner, line.To - corner);
            var way = to - from;
            var (min, max) = (Vector2.Min(from, to) - new Vector2(reach), Vector2.Max(from, to) + new Vector2(reach));
            var (left, right) = (Math.Max((int)min.X, 0), Math.Min((int)max.X + 1, Width));
            for (var y = Math.Max((int)min.Y, 0); y < Math.Min((int)max.Y + 1, Height); y++)
            {
                for (var x = left; x < right; x++)
                {
                    var at = new Vector2(x + 0.5f, y + 0.5f) - from;
                    var nearest = way * Math.Clamp(Vector2.Dot(at, way) / way.LengthSquared(), 0, 1);
                    ref var distance = ref _distance[y * Width + x];
                    distance = MathF.Min(distance, Vector2.DistanceSquared(at, nearest));
                }
            }
        }

        for (var i = 0; i < Width * Height; i++)
        {
            var outside = MathF.Sqrt(_distance[i]) * (_cover[i] > 0.5f ? -1 : 1) - fatter;
            var part = Math.Clamp(0.5f - outside / MathF.Max(2 * softness, 1), 0, 1);
            _cover[i] = softness > 0 ? part * part * (3 - 2 * part) : part;
        }
    }
}
