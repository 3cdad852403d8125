using Engine;

namespace Corestone.Runtime;

/// <summary>
/// A rectangle on the ground that extends from the middle of one side, its pivot, at an angle clockwise from a
/// direction.
/// </summary>
public readonly struct Stripe : IArea, IEquatable<Stripe>
{
    /// <summary>Points up to this distance outside the edge count as inside.</summary>
    private const float Margin = 0.01f;

    public readonly Vector2 Pivot;
    public readonly float Length;
    public readonly float Width;

    /// <summary>The direction of its length before the rotation. The vector can have any length except 0.</summary>
    public readonly Vector2 Forward;
    public readonly float Rotation;

    public Stripe(Vector2 pivot, float length, float width, Vector2 forward, float rotation)
    {
        if (forward.Approximately(Vector2.Zero))
            throw new ArgumentException("Forward vector cannot be zero");
        Pivot = pivot;
        Length = length;
        Width = width;
        Forward = forward;
        Rotation = DegreeUtils.Clamp(rotation);
    }

    public bool Contains(Vector3 point) => Contains(point.CutY());

    public bool Contains(Vector2 point)
    {
        // The point relative to the pivot: x is across the stripe, y along it.
        var heading = Angles.Signed(Forward, Vector2.UnitY);
        var seen = (point - Pivot).Rotate(heading + Rotation);
        return Math.Abs(seen.X) <= Width * 0.5f + Margin && seen.Y.IsWithin(-Margin, Length + Margin);
    }

    public bool Equals(Stripe other) =>
        Pivot.Approximately(other.Pivot)
        && Length.Approximately(other.Length)
        && Width.Approximately(other.Width)
        && Forward.Approximately(other.Forward)
        && Rotation.Approximately(other.Rotation);

    public override bool Equals(object? obj) => obj is Stripe other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(Pivot, Length, Width, Forward, Rotation);

    public override string ToString() =>
        $"Pivot: {Pivot}, Length: {Length}, Width: {Width}, Forward: {Forward}, Rotation: {Rotation}";
}
