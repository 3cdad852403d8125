namespace Engine;

/// <summary>The kinds of values with names in the theme.</summary>
public enum ThemePart : byte
{
    /// <summary>"accent", "accent 40%" or "#FF8800".</summary>
    Color,
    Text,

    /// <summary>One name for all edges, or two: for the sides, and for top and bottom.</summary>
    Spacing,
    Size,
    Panel,
    Button,
}
