using Engine;

namespace Corestone.Runtime;

public static class Vector3Extensions
{
    public static bool Approximately(this Vector3 vector, Vector3 other) =>
        vector.X.Approximately(other.X) && vector.Y.Approximately(other.Y) && vector.Z.Approximately(other.Z);

    /// <summary>Whether no component differs by more than this.</summary>
    public static bool Approximately(this Vector3 vector, Vector3 other, float componentwiseEps) =>
        vector.Approximately(other, new Vector3(componentwiseEps));

    /// <inheritdoc cref="Approximately(Vector3, Vector3, float)"/>
    public static bool Approximately(this Vector3 vector, Vector3 other, Vector3 eps)
    {
        var difference = Vector3.Abs(vector - other);
        return difference.X <= eps.X && difference.Y <= eps.Y && difference.Z <= eps.Z;
    }

    public static float MaxComponent(this Vector3 vector) => Math.Max(Math.Max(vector.X, vector.Y), vector.Z);

    public static Vector3 Abs(this Vector3 vector) => Vector3.Abs(vector);

    public static Vector3 SetX(this Vector3 vector, float value) => vector with { X = value };

    public static Vector3 SetY(this Vector3 vector, float value) => vector with { Y = value };

    public static Vector3 SetZ(this Vector3 vector, float value) => vector with { Z = value };

    public static Vector3 AddX(this Vector3 vector, float value) => vector with { X = vector.X + value };

    public static Vector3 AddY(this Vector3 vector, float value) => vector with { Y = vector.Y + value };

    public static Vector3 AddZ(this Vector3 vector, float value) => vector with { Z = vector.Z + value };

    public static Vector2 CutX(this Vector3 vector) => new(vector.Y, vector.Z);

    /// <summary>The position on the ground.</summary>
    public static Vector2 CutY(this Vector3 vector) => new(vector.X, vector.Z);

    public static Vector2 CutZ(this Vector3 vector) => new(vector.X, vector.Y);

    /// <summary>The direction to the target, with the length 1; zero if the two points are practically the same.</summary>
    public static Vector3 DirectionTo(this Vector3 vector, Vector3 target) => (target - vector).Normalized();

    /// <summary>Rotates about the vertical axis by an angle in degrees, clockwise as seen from above.</summary>
    public static Vector3 RotateY(this Vector3 vec, float angle) => vec.CutY().Rotate(-angle).InsertY(vec.Y);

    /// <summary>Rotates about a vertical line through the pivot. The height stays the same.</summary>
    public static Vector3 RotateYAroundPivot(this Vector3 vec, Vector3 pivot, float angle) =>
        vec.CutY().Rotate(pivot.CutY(), -angle).InsertY(vec.Y);

    public static Vector3 RotateAroundPivot(this Vector3 point, Vector3 pivot, Quaternion angle) =>
        pivot + Vector3.Transform(point - pivot, angle);

    public static Vector3 RotateAroundPivot(this Vector3 point, Vector3 pivot, Vector3 euler) =>
        point.RotateAroundPivot(pivot, Angles.FromEuler(euler));
}
