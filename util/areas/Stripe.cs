using Engine;

namespace Corestone.Runtime;

/// <summary>A band on the ground that begins at its pivot and runs along a direction that may be turned further.</summary>
public readonly struct Stripe : IArea, IEquatable<Stripe>
{
    /// <summary>How far outside a point still counts, on every side.</summary>
    private const float Margin = 0.01f;

    public readonly Vector2 Pivot;
    public readonly float Length;
    public readonly float Width;

    /// <summary>Where the band runs before the rotation. Its length does not matter.</summary>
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
        // Seen from the pivot along the band: x is across, y along.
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
