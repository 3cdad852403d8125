namespace Engine;

/// <summary>Operations on numbers and vectors that also work for zero vectors, without ever giving NaN.</summary>
public static class Vectors
{
    private const float Shortest = 1e-5f;

    /// <summary>The vector with length 1, or zero if it is too short to have a direction.</summary>
    public static Vector2 Normalized(this Vector2 vector)
    {
        var length = vector.Length();
        return length > Shortest ? vector / length : Vector2.Zero;
    }

    /// <inheritdoc cref="Normalized(Vector2)"/>
    public static Vector3 Normalized(this Vector3 vector)
    {
        var length = vector.Length();
        return length > Shortest ? vector / length : Vector3.Zero;
    }

    /// <summary>Moves towards the target by one step, without going beyond it.</summary>
    public static float MoveTowards(this float from, float to, float step) =>
        Math.Abs(to - from) <= step ? to : from + MathF.CopySign(step, to - from);

    /// <inheritdoc cref="MoveTowards(float, float, float)"/>
    public static Vector2 MoveTowards(this Vector2 from, Vector2 to, float step)
    {
        var distance = Vector2.Distance(from, to);
        return distance <= step || distance == 0 ? to : from + (to - from) * (step / distance);
    }

    /// <inheritdoc cref="MoveTowards(float, float, float)"/>
    public static Vector3 MoveTowards(this Vector3 from, Vector3 to, float step)
    {
        var distance = Vector3.Distance(from, to);
        return distance <= step || distance == 0 ? to : from + (to - from) * (step / distance);
    }

    /// <summary>
    /// Interpolates between two points on an arc around the origin, with even changes of direction and length. It is
    /// straight if there is no such arc, because a point is the origin or the directions are parallel or opposite.
    /// </summary>
    public static Vector3 Slerp(this Vector3 from, Vector3 to, float ratio)
    {
        if (ratio <= 0)
            return from;
        if (ratio >= 1)
            return to;
        var (start, end) = (from.Normalized(), to.Normalized());
        var sine = Vector3.Cross(start, end).Length();
        if (sine < 1e-4f)
            return Vector3.Lerp(from, to, ratio);
        var angle = MathF.Atan2(sine, Vector3.Dot(start, end));
        var direction = (start * MathF.Sin((1 - ratio) * angle) + end * MathF.Sin(ratio * angle)) / sine;
        return direction * float.Lerp(from.Length(), to.Length(), ratio);
    }
}
