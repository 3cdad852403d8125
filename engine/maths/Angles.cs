namespace Engine;

/// <summary>
/// Calculates with angles in degrees and rotations. The coordinates are left-handed with y pointing up: a positive
/// rotation about y turns forward (+z) to the right (+x), which is clockwise when seen from above.
/// </summary>
public static class Angles
{
    private const float ToDegrees = 180 / MathF.PI;

    /// <summary>Rotates about z, then about x, then about y, always about the axes of the world.</summary>
    public static Quaternion FromEuler(Vector3 degrees)
    {
        var (x, y, z) = (degrees.X / ToDegrees, degrees.Y / ToDegrees, degrees.Z / ToDegrees);
        return Quaternion.CreateFromYawPitchRoll(y, x, z);
    }

    /// <summary>The inverse of <see cref="FromEuler"/>. Each angle is from 0 up to, but not including, 360.</summary>
    public static Vector3 ToEuler(Quaternion rotation)
    {
        var right = Vector3.Transform(Vector3.UnitX, rotation);
        var forward = Vector3.Transform(Vector3.UnitZ, rotation);
        var level = MathF.Sqrt(forward.X * forward.X + forward.Z * forward.Z);
        var pitch = MathF.Atan2(-forward.Y, level);
        // When looking straight up or down, yaw and roll rotate about the same axis. The result then only has a yaw.
        var (yaw, roll) = level < 3e-4f
            ? (MathF.Atan2(-right.Z, right.X), 0)
            : (MathF.Atan2(forward.X, forward.Z), MathF.Atan2(right.Y, Vector3.Transform(Vector3.UnitY, rotation).Y));
        return new(Wrap(pitch * ToDegrees), Wrap(yaw * ToDegrees), Wrap(roll * ToDegrees));
    }

    /// <summary>The same angle from 0 up to, but not including, 360.</summary>
    public static float Wrap(float degrees)
    {
        var wrapped = degrees - 360 * MathF.Floor(degrees / 360);
        // Because of rounding, a number slightly below 0 becomes 360.
        return wrapped < 360 ? wrapped : 0;
    }

    /// <summary>The shorter rotation from one angle to another, above −180 up to 180.</summary>
    public static float Difference(float from, float to)
    {
        var difference = Wrap(to - from);
        return difference > 180 ? difference - 360 : difference;
    }

    /// <summary>From 0 to 180; 0 if one of the vectors has no direction.</summary>
    public static float Between(Vector2 a, Vector2 b) =>
        Unsigned(a.X * b.Y - a.Y * b.X, Vector2.Dot(a, b), a.LengthSquared() * b.LengthSquared());

    /// <inheritdoc cref="Between(Vector2, Vector2)"/>
    public static float Between(Vector3 a, Vector3 b) =>
        Unsigned(Vector3.Cross(a, b).Length(), Vector3.Dot(a, b), a.LengthSquared() * b.LengthSquared());

    /// <summary>The angle between two rotations; 0 if they are practically the same.</summary>
    public static float Between(Quaternion a, Quaternion b)
    {
        var dot = Math.Abs(Quaternion.Dot(a, b));
        return dot > 0.999999f ? 0 : 2 * MathF.Acos(dot) * ToDegrees;
    }

    /// <summary>From −180 to 180, positive counter-clockwise, as from up to left.</summary>
    public static float Signed(Vector2 from, Vector2 to) =>
        from.X * to.Y - from.Y * to.X < 0 ? -Between(from, to) : Between(from, to);

    /// <summary>
    /// From −180 to 180: the full angle between the vectors, even if they are not perpendicular to the axis. It is
    /// positive if the rotation is clockwise when seen from the tip of the axis.
    /// </summary>
    public static float Signed(Vector3 from, Vector3 to, Vector3 axis) =>
        Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -Between(from, to) : Between(from, to);

    /// <summary>The upright rotation that faces a direction; <paramref name="present"/> for a zero vector.</summary>
    public static Quaternion LookRotation(Vector3 direction, Quaternion present)
    {
        if (direction.Length() <= 1e-5f)
            return present;
        var level = MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z);
        return Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), MathF.Atan2(-direction.Y, level), 0);
    }

    public static Quaternion LookRotation(Vector3 direction) => LookRotation(direction, Quaternion.Identity);

    /// <summary>Rotates the shorter way towards a target by a number of degrees at most, without going beyond it.</summary>
    public static Quaternion RotateTowards(this Quaternion from, Quaternion to, float degrees)
    {
        var angle = Between(from, to);
        return angle <= degrees || angle == 0 ? to : Quaternion.Slerp(from, to, degrees / angle);
    }

    // The arc tangent stays exact for small angles, where the arc cosine of two floats is off by hundredths of a degree.
    private static float Unsigned(float cross, float dot, float squares) =>
        MathF.Sqrt(squares) < 1e-15f ? 0 : MathF.Atan2(Math.Abs(cross), dot) * ToDegrees;
}
