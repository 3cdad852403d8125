/*
 * Builds shapes as functions that compute a signed distance when they are called with a point. The
 * basic shapes measure it directly, and the extension methods wrap one or more shapes in a new
 * function, so a finished picture is a chain of nested calls. Changes of position work backwards:
 * they alter the point that is asked for, then pass it to the inner shape.
 */
namespace Gallery.Making;

/// <summary>Simple shapes, and operations that combine and change them.</summary>
internal static class Shapes
{
    public static Shape Circle(float x, float y, float radius) => at => Vector2.Distance(at, new(x, y)) - radius;

    public static Shape Ring(float x, float y, float radius, float width) => at => MathF.Abs(Vector2.Distance(at, new(x, y)) - radius) - width / 2;

    public static Shape Box(float x, float y, float width, float height, float rounding = 0.06f) => at =>
    {
        // The corner is pulled in by the rounding that is subtracted at the end, so the outer size
        // stays as given: for width 1, a point 0.5 from the middle gets 0.06 - 0.06 = 0.
        var beyond = Vector2.Abs(at - new Vector2(x, y)) - new Vector2(width, height) / 2 + new Vector2(rounding);
        return MathF.Min(MathF.Max(beyond.X, beyond.Y), 0) + Vector2.Max(beyond, Vector2.Zero).Length() - rounding;
    };

    /// <summary>A line through points, with round ends.</summary>
    public static Shape Line(float width, params float[] points) => at =>
    {
        var nearest = float.MaxValue;
        // Fewer than two points leave the distance huge, so nothing is inside.
        for (var i = 2; i + 1 < points.Length; i += 2)
            nearest = MathF.Min(nearest, ToLine(at, new(points[i - 2], points[i - 1]), new(points[i], points[i + 1])));
        return nearest - width / 2;
    };

    /// <summary>A filled polygon; the rounding makes it slightly larger, with round corners.</summary>
    public static Shape Polygon(float rounding, params float[] points) => at =>
    {
        var (nearest, isInside) = (float.MaxValue, false);
        // Starting from the last point closes the outline.
        var from = new Vector2(points[^2], points[^1]);
        for (var i = 0; i < points.Length; i += 2)
        {
            var to = new Vector2(points[i], points[i + 1]);
            nearest = MathF.Min(nearest, ToLine(at, from, to));
            // Counts the edges to the right of the point; an odd number means inside. Level edges
            // fail the first test, which also keeps the division from dividing by zero.
            if (from.Y > at.Y != to.Y > at.Y && at.X < from.X + (at.Y - from.Y) / (to.Y - from.Y) * (to.X - from.X))
                isInside = !isInside;
            from = to;
        }

        return (isInside ? -nearest : nearest) - rounding;
    };

    /// <summary>A part of a ring, clockwise from one angle to another; 0 is the top.</summary>
    public static Shape Arc(float x, float y, float radius, float width, float from, float to) => at =>
    {
        var away = at - new Vector2(x, y);
        var middle = (from + to) / 2 * MathF.PI / 180;
        var half = (to - from) / 2 * MathF.PI / 180;
        // Atan2 gets x first, so 0 is the top and angles grow clockwise. The remainder allows arcs
        // across the top, but "to" must not be less than "from": from 300 to 420, a point at 30 is
        // 30 from the middle, within the half of 60.
        var angle = MathF.Abs(MathF.IEEERemainder(MathF.Atan2(away.X, away.Y) - middle, MathF.Tau));
        if (angle <= half)
            return MathF.Abs(away.Length() - radius) - width / 2;
        var (start, end) = (Ray(middle - half), Ray(middle + half));
        return MathF.Min(Vector2.Distance(away, start), Vector2.Distance(away, end)) - width / 2;

        Vector2 Ray(float turn) => new Vector2(MathF.Sin(turn), MathF.Cos(turn)) * radius;
    };

    public static Shape Star(float x, float y, int points, float outer, float inner, float rounding) => Polygon(rounding, [.. Enumerable.Range(0, points * 2).SelectMany(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * i / points);
        var radius = i % 2 == 0 ? outer : inner;
        return new[] { x + sin * radius, y + cos * radius };
    })]);

    /// <summary>
    /// Joins the shapes: the smallest distance wins. At least one other shape is needed, as Min
    /// throws on an empty array.
    /// </summary>
    public static Shape And(this Shape shape, params Shape[] others) => at => MathF.Min(shape(at), others.Min(other => other(at)));

    public static Shape Without(this Shape shape, params Shape[] others) => at => MathF.Max(shape(at), -others.Min(other => other(at)));

    public static Shape Within(this Shape shape, Shape other) => at => MathF.Max(shape(at), other(at));

    /// <summary>Rotates it clockwise around the middle of the picture.</summary>
    public static Shape Turned(this Shape shape, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        // Turns the point the opposite way: at 90 degrees, (1, 0) reads what was at (0, 1).
        return at => shape(new Vector2(at.X * cos - at.Y * sin, at.X * sin + at.Y * cos));
    }

    /// <summary>
    /// Multiplying by the scale turns the result back into a distance in the picture, so that later
    /// widths and growth stay true.
    /// </summary>
    public static Shape Moved(this Shape shape, float x, float y, float scale = 1) => at => shape((at - new Vector2(x, y)) / scale) * scale;

    /// <summary>Shows its right half on both sides.</summary>
    public static Shape Mirrored(this Shape shape) => at => shape(new Vector2(MathF.Abs(at.X), at.Y));

    public static Shape Grown(this Shape shape, float by) => at => shape(at) - by;

    private static float ToLine(Vector2 at, Vector2 from, Vector2 to)
    {
        var way = to - from;
        // Clamping keeps the nearest point between the ends; repeated points would otherwise give
        // 0 / 0.
        var part = way == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(at - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(at, from + way * part);
    }
}
