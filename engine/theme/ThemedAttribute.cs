namespace Engine;

/// <summary>The text in this field is a name of the theme. A file that names what the theme does not have is told so.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ThemedAttribute(ThemePart part) : Attribute
{
    public ThemePart Part { get; } = part;
}
