namespace Engine;

/// <summary>
/// Marks a string, a whole number or a bool of a <see cref="ConsoleCommand"/> that developers set before they run it.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ConsoleFieldAttribute : Attribute
{
    /// <summary>
    /// The name of a method of the command that returns the options: a list of values, or a dictionary from texts to
    /// values. It is called when the command is opened and whenever one of its fields has changed.
    /// </summary>
    public string? Options { get; init; }
}
