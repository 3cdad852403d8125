namespace Engine;

/// <summary>The widths of the margins at the four edges of a rectangle.</summary>
public readonly record struct Insets(float Left, float Bottom, float Right, float Top)
{
    public Insets(float all) : this(all, all, all, all) { }

    public Insets(float sides, float ends) : this(sides, ends, sides, ends) { }

    /// <summary>The sums of both horizontal and both vertical margins.</summary>
    public Vector2 Size => new(Left + Right, Bottom + Top);
}
