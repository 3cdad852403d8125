using Engine;

namespace Corestone.Runtime;

/// <summary>A sector of a circle on the ground. Its middle is at an angle clockwise from a direction.</summary>
public readonly struct Sector : IArea, IEquatable<Sector>
{
    /// <summary>The angle between its two sides, in degrees.</summary>
    public readonly float Width;
    public readonly float Rotation;

    /// <summary>The direction of its middle before the rotation.</summary>
    public readonly Vector2 Forward;
    private readonly Circle _circle;

    public Sector(Vector2 center, float radius, float width, Vector2 forward, float rotation)
    {
        if (forward.Approximately(Vector2.Zero))
            throw new ArgumentException("Forward vector cannot be zero");
        Width = width;
        Rotation = DegreeUtils.Clamp(rotation);
        Forward = forward;
        _circle = new Circle(center, radius);
    }

    public Vector2 Center => _circle.Center;

    public float Radius => _circle.Radius;

    public bool Contains(Vector3 point) => Contains(point.CutY());

    public bool Contains(Vector2 point) =>
        _circle.Contains(point) && Angles.Between(point - Center, Forward.Rotate(-Rotation)) <= Width * 0.5f + 0.01f;

    public bool Equals(Sector other) =>
        _circle.Equals(other._circle)
        && Width.Approximately(other.Width)
        && Forward.Approximately(other.Forward)
        && Rotation.Approximately(other.Rotation);

    public override bool Equals(object? obj) => obj is Sector other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(Center, Radius, Width, Rotation, Forward);

    public override string ToString() =>
        $"Center: {Center}, Radius: {Radius}, Width: {Width}, Forward: {Forward}, Rotation: {Rotation}";
}
