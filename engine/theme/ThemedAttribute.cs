namespace Engine;

/// <summary>The text in this field is a name of the theme. In a file, a name that the theme does not have is an error.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ThemedAttribute(ThemePart part) : Attribute
{
    public ThemePart Part { get; } = part;
}
