namespace Engine;

/// <summary>A rectangle parallel to the axes. x and y are its lower left corner, because y points up.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Left => X;
    public float Bottom => Y;
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Position => new(X, Y);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public static Rect Between(Vector2 lower, Vector2 upper) =>
        new(lower.X, lower.Y, upper.X - lower.X, upper.Y - lower.Y);

    public bool Contains(Vector2 point) =>
        point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;

    /// <summary>The intersection of both; of size 0 if there is none.</summary>
    public Rect Intersect(Rect other)
    {
        var lower = Vector2.Max(Position, other.Position);
        var upper = Vector2.Max(lower, Vector2.Min(new(Right, Top), new(other.Right, other.Top)));
        return Between(lower, upper);
    }
}
