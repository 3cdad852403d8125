namespace Corestone.Runtime;

/// <summary>A circle on the ground.</summary>
public readonly struct Circle(Vector2 center, float radius) : IArea, IEquatable<Circle>
{
    public readonly Vector2 Center = center;
    public readonly float Radius = radius;

    public bool Contains(Vector3 point) => Contains(point.CutY());

    public bool Contains(Vector2 point)
    {
        var distance = Vector2.DistanceSquared(point, Center);
        var edge = Radius * Radius;
        return distance < edge || distance.Approximately(edge);
    }

    /// <summary>
    /// Returns the point on the edge at an angle clockwise from a direction. The direction needs the length 1, because
    /// it is multiplied by the radius.
    /// </summary>
    public Vector2 CalcPointOn(float angle, Vector2 baseDirection) => Center + baseDirection.Rotate(-angle) * Radius;

    /// <summary>Divides the edge into equal parts, clockwise from +z, and returns the point where one of them begins.</summary>
    public Vector2 CalcPointOnSegment(int segmentIndex, int segmentCount)
    {
        if (segmentIndex < 0)
            throw new ArgumentOutOfRangeException(nameof(segmentIndex), segmentIndex, "Should be greater than or equal to 0");
        if (segmentIndex >= segmentCount)
            throw new ArgumentOutOfRangeException(nameof(segmentIndex), segmentIndex, $"Should be less than {segmentCount}");
        return CalcPointOn(DegreeUtils.Max / segmentCount * segmentIndex, Vector2.UnitY);
    }

    public bool Equals(Circle other) => Center.Approximately(other.Center) && Radius.Approximately(other.Radius);

    public override bool Equals(object? obj) => obj is Circle other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(Center, Radius);

    public override string ToString() => $"Center: {Center}, Radius: {Radius}";
}
