using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// The space that a collider fills in the world: either round, which is a line with a radius (a sphere if the line has no
/// length, otherwise a capsule), or a rotated box. It contains the exact tests for all queries, triggers and walkers.
/// </summary>
internal struct Volume
{
    /// <summary>
    /// Volumes with a smaller gap count as touching. At a few hundred metres, positions are only exact to a tenth of it.
    /// </summary>
    public const float Touch = 2e-4f;

    public Vector3 Center;

    /// <summary>
    /// For round volumes: from the centre to the upper end of the line. For boxes: half the lengths of the edges.
    /// </summary>
    public Vector3 Reach;

    /// <summary>Only used for boxes.</summary>
    public Quaternion Rotation;

    public float Radius;
    public bool IsBox;

    public static Volume Ball(Vector3 center, float radius) =>
        new() { Center = center, Radius = radius, Rotation = Quaternion.Identity };

    public static Volume Capsule(Vector3 center, Vector3 toUpperEnd, float radius) =>
        new() { Center = center, Reach = toUpperEnd, Radius = radius, Rotation = Quaternion.Identity };

    public static Volume Box(Vector3 center, Vector3 half, Quaternion rotation) =>
        new() { Center = center, Reach = half, Rotation = rotation, IsBox = true };

    /// <summary>False if the position, rotation or size contains an infinite number or NaN.</summary>
    public readonly bool IsSomewhere => float.IsFinite(Vector3.Dot(Center, Center) + Vector3.Dot(Reach, Reach) + Radius + Rotation.LengthSquared());

    public readonly Bounds Bounds
    {
        get
        {
            var half = IsBox
                ? Vector3.Abs(Vector3.Transform(new(Reach.X, 0, 0), Rotation))
                  + Vector3.Abs(Vector3.Transform(new(0, Reach.Y, 0), Rotation))
                  + Vector3.Abs(Vector3.Transform(new(0, 0, Reach.Z), Rotation))
                : Vector3.Abs(Reach) + new Vector3(Radius);
            return new(Center - half, Center + half);
        }
    }

    /// <summary>The lowest point of a round volume.</summary>
    public readonly float Bottom => Center.Y - Math.Abs(Reach.Y) - Radius;

    /// <summary>
    /// Whether it is round and not tilted. Two such volumes can't touch if their horizontal distance is greater than the
    /// sum of their radii.
    /// </summary>
    public readonly bool IsUpright => !IsBox && Reach.X == 0 && Reach.Z == 0;

    /// <summary>Whether two volumes are equal, except for rounding errors.</summary>
    public static bool IsSame(in Volume a, in Volume b) =>
        a.IsBox == b.IsBox && Math.Abs(a.Radius - b.Radius) < 1e-4f && Vector3.DistanceSquared(a.Center, b.Center) < 1e-7f
        && Vector3.DistanceSquared(a.Reach, b.Reach) < 1e-7f && Math.Abs(Quaternion.Dot(a.Rotation, b.Rotation)) > 0.999999f;

    public static bool Overlap(in Volume a, in Volume b)
    {
        if (a.IsBox && b.IsBox)
            return BoxesOverlap(a, b);
        return (a.IsBox ? Gap(b, a, out _) : Gap(a, b, out _)) <= Touch;
    }

    /// <summary>The distance between a round volume and another one. Below 0, it is the depth of their overlap.</summary>
    /// <param name="normal">The direction out of the other volume, towards the round one.</param>
    public static float Gap(in Volume round, in Volume other, out Vector3 normal) =>
        other.IsBox ? GapToBox(round, other, out normal) : GapToRound(round, other, out normal);

    /// <summary>
    /// Moves a round volume in a straight line until it touches another one. Both are convex, so each step can go as far
    /// as the plane through the nearest point of the other one, without ever going too far.
    /// </summary>
    /// <param name="direction">Of length 1.</param>
    /// <param name="distance">The distance at which they touch; 0 if they already do and the direction leads inwards.</param>
    public static bool Sweep(Volume round, Vector3 direction, float length, in Volume other, out float distance, out Vector3 normal)
    {
        var start = round.Center;
        distance = 0;
        for (var i = 0; ; i++)
        {
            var gap = Gap(round, other, out normal);
            var approach = -Vector3.Dot(normal, direction);
            if (approach <= 1e-6f)
                return false;
            // A grazing contact needs many steps. If the volume is still this close after so many, it counts as touching.
            if (gap <= Touch / 4 || i == 24)
                return gap <= Touch;
            distance += gap / approach;
            if (distance > length)
                return false;
            round.Center = start + direction * distance;
        }
    }

    /// <summary>Finds where a ray from outside enters. The result is false if it misses or starts inside.</summary>
    /// <param name="direction">Of length 1.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public readonly bool Ray(Vector3 origin, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        if (!IsBox)
            return Sweep(Ball(origin, 0), direction, length, this, out distance, out normal) && distance > 0;
        var back = Quaternion.Conjugate(Rotation);
        var from = Vector3.Transform(origin - Center, back);
        var way = Vector3.Transform(direction, back);
        distance = float.MinValue;
        normal = default;
        var leaves = length;
        for (var axis = 0; axis < 3; axis++)
        {
            var (at, speed, half) = (from[axis], way[axis], Reach[axis]);
            if (Math.Abs(speed) < 1e-7f)
            {
                if (Math.Abs(at) > half)
                    return false;
                continue;
            }

            var side = speed > 0 ? -half : half;
            var enters = (side - at) / speed;
            if (enters > distance)
            {
                distance = enters;
                normal = default;
                normal[axis] = speed > 0 ? -1 : 1;
            }

            leaves = Math.Min(leaves, (-side - at) / speed);
        }

        if (distance <= Touch / 4 || distance > leaves)
            return false;
        normal = Vector3.Transform(normal, Rotation);
        return true;
    }

    private static float GapToRound(in Volume a, in Volume b, out Vector3 normal)
    {
        var apart = a.Center - b.Center;
        var squareA = a.Reach.LengthSquared();
        var squareB = b.Reach.LengthSquared();
        if (squareA > 0 || squareB > 0)
        {
            // The nearest points of the two lines, each from -1 at one end to 1 at the other.
            var along = Vector3.Dot(a.Reach, b.Reach);
            var alongA = Vector3.Dot(a.Reach, apart);
            var alongB = Vector3.Dot(b.Reach, apart);
            var spread = squareA * squareB - along * along;
            var onA = spread > 1e-6f * squareA * squareB ? Math.Clamp((along * alongB - squareB * alongA) / spread, -1, 1) : 0;
            var onB = squareB > 0 ? Math.Clamp((along * onA + alongB) / squareB, -1, 1) : 0;
            onA = squareA > 0 ? Math.Clamp((along * onB - alongA) / squareA, -1, 1) : 0;
            apart += a.Reach * onA - b.Reach * onB;
        }

        var distance = apart.Length();
        normal = distance > 1e-6f ? apart / distance : Vector3.UnitX;
        return distance - a.Radius - b.Radius;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float GapToBox(in Volume round, in Volume box, out Vector3 normal)
    {
        var back = Quaternion.Conjugate(box.Rotation);
        var point = Vector3.Transform(round.Center - box.Center, back);
        var reach = Vector3.Zero;
        if (round.Reach != Vector3.Zero)
        {
            reach = Vector3.Transform(round.Reach, back);
            point += reach * NearestOnLine(point, reach, box.Reach);
        }

        var outside = point - Vector3.Clamp(point, -box.Reach, box.Reach);
        var distance = outside.Length();
        if (distance > 1e-6f)
        {
            normal = Vector3.Transform(outside / distance, box.Rotation);
            return distance - round.Radius;
        }

        // The line is inside the box: the normal is that of the side through which the whole line leaves it soonest.
        var middle = Vector3.Transform(round.Center - box.Center, back);
        var room = box.Reach + Vector3.Abs(reach) - Vector3.Abs(middle);
        var axis = room.X <= room.Y && room.X <= room.Z ? 0 : room.Y <= room.Z ? 1 : 2;
        var way = Vector3.Zero;
        way[axis] = middle[axis] < 0 ? -1 : 1;
        normal = Vector3.Transform(way, box.Rotation);
        return -room[axis] - round.Radius;
    }

    /// <summary>The point of a line, from -1 to 1, that is nearest to a box around the origin.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float NearestOnLine(Vector3 middle, Vector3 reach, Vector3 half)
    {
        // The squared distance is convex and its slope is piecewise linear, so Newton's method reaches the exact minimum.
        var (low, high) = (-1f, 1f);
        if (Slope(middle - reach, reach, half, out _) >= 0)
            return low;
        if (Slope(middle + reach, reach, half, out _) <= 0)
            return high;
        var at = 0f;
        for (var i = 0; i < 8; i++)
        {
            var slope = Slope(middle + reach * at, reach, half, out var bend);
            if (Math.Abs(slope) <= 1e-7f)
                break;
            if (slope > 0)
                high = at;
            else
                low = at;
            var next = at - slope / bend;
            at = next > low && next < high ? next : (low + high) / 2;
        }

        return at;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Slope(Vector3 point, Vector3 reach, Vector3 half, out float bend)
    {
        var outside = point - Vector3.Clamp(point, -half, half);
        bend = 1e-12f;
        for (var axis = 0; axis < 3; axis++)
        {
            if (outside[axis] != 0)
                bend += reach[axis] * reach[axis];
        }

        return Vector3.Dot(outside, reach);
    }

    /// <summary>Two boxes are apart if their projections onto one of 15 axes are.</summary>
    private static bool BoxesOverlap(in Volume a, in Volume b)
    {
        var apart = b.Center - a.Center;
        Span<Vector3> sides = stackalloc Vector3[6];
        for (var i = 0; i < 3; i++)
        {
            var unit = Vector3.Zero;
            unit[i] = 1;
            sides[i] = Vector3.Transform(unit, a.Rotation);
            sides[i + 3] = Vector3.Transform(unit, b.Rotation);
        }

        for (var i = 0; i < 6; i++)
        {
            if (IsApartOn(sides[i], sides, a.Reach, b.Reach, apart))
                return false;
        }

        for (var i = 0; i < 3; i++)
        {
            for (var j = 3; j < 6; j++)
            {
                if (IsApartOn(Vector3.Cross(sides[i], sides[j]), sides, a.Reach, b.Reach, apart))
                    return false;
            }
        }

        return true;
    }

    private static bool IsApartOn(Vector3 axis, ReadOnlySpan<Vector3> sides, Vector3 halfA, Vector3 halfB, Vector3 apart)
    {
        // Parallel edges define no axis. The tests for the sides cover this case.
        if (axis.LengthSquared() < 1e-6f)
            return false;
        var projections = Math.Abs(Vector3.Dot(axis, sides[0])) * halfA.X + Math.Abs(Vector3.Dot(axis, sides[1])) * halfA.Y
            + Math.Abs(Vector3.Dot(axis, sides[2])) * halfA.Z + Math.Abs(Vector3.Dot(axis, sides[3])) * halfB.X
            + Math.Abs(Vector3.Dot(axis, sides[4])) * halfB.Y + Math.Abs(Vector3.Dot(axis, sides[5])) * halfB.Z;
        return Math.Abs(Vector3.Dot(axis, apart)) > projections;
    }
}
