namespace Engine;

/// <summary>Marks a field with a name from the theme. In content, a name that the theme doesn't have is an error.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ThemedAttribute(ThemePart part) : Attribute
{
    public ThemePart Part { get; } = part;
}
