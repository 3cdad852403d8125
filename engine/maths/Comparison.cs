namespace Engine;

/// <summary>Tests for approximate equality, with the same tolerances everywhere.</summary>
public static class Comparison
{
    /// <summary>The tolerance is one millionth of the larger number. Near 0, practically only 0 itself is equal.</summary>
    public static bool Near(this float a, float b) =>
        Math.Abs(b - a) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);

    /// <summary>The distance is less than 0.00001.</summary>
    public static bool Near(this Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < 1e-10f;

    /// <inheritdoc cref="Near(Vector2, Vector2)"/>
    public static bool Near(this Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;

    /// <summary>Compares the numbers and not the rotations: q and −q are the same rotation, but not near.</summary>
    public static bool Near(this Quaternion a, Quaternion b) => Quaternion.Dot(a, b) > 0.999999f;
}
