namespace Vortane.Infrastructure;

/// <summary>What a place or rotation counts from.</summary>
public enum Space
{
    World = 0,

    /// <summary>The object's parent.</summary>
    Self = 1,
}
