namespace Vortane.Infrastructure;

/// <summary>What a position or rotation is relative to.</summary>
public enum Space
{
    World = 0,

    /// <summary>The object's parent.</summary>
    Self = 1,
}
