namespace Engine;

/// <summary>"About equal", with the one tolerance that each kind of value has everywhere.</summary>
public static class Comparison
{
    /// <summary>Equal but for one millionth of the larger number; close to 0 practically only 0 itself.</summary>
    public static bool Near(this float a, float b) =>
        Math.Abs(b - a) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);

    /// <summary>Less than 0.00001 apart.</summary>
    public static bool Near(this Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < 1e-10f;

    /// <inheritdoc cref="Near(Vector2, Vector2)"/>
    public static bool Near(this Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;

    /// <summary>Compares the numbers, not the facing: q and −q turn alike and are not near.</summary>
    public static bool Near(this Quaternion a, Quaternion b) => Quaternion.Dot(a, b) > 0.999999f;
}
