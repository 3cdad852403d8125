using Engine;

namespace Corestone.Runtime;

public static class Vector2Extensions
{
    public static Vector2 Abs(this Vector2 vector) => Vector2.Abs(vector);

    public static bool Approximately(this Vector2 vector, Vector2 other) =>
        vector.X.Approximately(other.X) && vector.Y.Approximately(other.Y);

    /// <summary>Whether no component differs by more than this.</summary>
    public static bool Approximately(this Vector2 vector, Vector2 other, float componentwiseEps) =>
        vector.Approximately(other, new Vector2(componentwiseEps));

    /// <inheritdoc cref="Approximately(Vector2, Vector2, float)"/>
    public static bool Approximately(this Vector2 vector, Vector2 other, Vector2 eps)
    {
        var difference = Vector2.Abs(vector - other);
        return difference.X <= eps.X && difference.Y <= eps.Y;
    }

    public static float MinComponent(this Vector2 vector) => Math.Min(vector.X, vector.Y);

    public static float MaxComponent(this Vector2 vector) => Math.Max(vector.X, vector.Y);

    public static Vector2 SetX(this Vector2 vector, float xValue) => vector with { X = xValue };

    public static Vector2 SetY(this Vector2 vector, float yValue) => vector with { Y = yValue };

    public static Vector3 InsertX(this Vector2 vector2, float x) => new(x, vector2.X, vector2.Y);

    /// <summary>Converts a point on the ground to a point in the world, at this height.</summary>
    public static Vector3 InsertY(this Vector2 vector2, float y) => new(vector2.X, y, vector2.Y);

    public static Vector3 InsertZ(this Vector2 vector2, float z) => new(vector2.X, vector2.Y, z);

    /// <summary>The direction to the target, with the length 1; zero if the two points are practically the same.</summary>
    public static Vector2 DirectionTo(this Vector2 vector, Vector2 target) => (target - vector).Normalized();

    /// <summary>
    /// Rotates counter-clockwise by an angle in degrees. Angles on the ground are clockwise, so these have to be
    /// negated.
    /// </summary>
    public static Vector2 Rotate(this Vector2 vec, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new Vector2(vec.X * cos - vec.Y * sin, vec.X * sin + vec.Y * cos);
    }

    /// <inheritdoc cref="Rotate(Vector2, float)"/>
    public static Vector2 Rotate(this Vector2 vec, Vector2 pivot, float angle) => pivot + (vec - pivot).Rotate(angle);
}
