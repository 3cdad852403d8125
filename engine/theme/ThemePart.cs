namespace Engine;

/// <summary>What the theme gives names to.</summary>
public enum ThemePart : byte
{
    /// <summary>"accent", "accent 40%" or digits.</summary>
    Color,
    Text,

    /// <summary>One for all edges, or two: for the sides, then for the ends.</summary>
    Spacing,
    Size,
    Panel,
    Button,
}
