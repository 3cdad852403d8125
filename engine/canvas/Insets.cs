namespace Engine;

/// <summary>Room along the four edges of a rectangle.</summary>
public readonly record struct Insets(float Left, float Bottom, float Right, float Top)
{
    public Insets(float all) : this(all, all, all, all) { }

    public Insets(float sides, float ends) : this(sides, ends, sides, ends) { }

    /// <summary>What both edges of an axis take together.</summary>
    public Vector2 Size => new(Left + Right, Bottom + Top);
}
