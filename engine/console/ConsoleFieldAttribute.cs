namespace Engine;

/// <summary>A text, a whole number or a bool of a <see cref="ConsoleCommand"/> that the developer sets before he runs it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ConsoleFieldAttribute : Attribute
{
    /// <summary>
    /// A method of the command that gives what there is to choose from: a list of values, or a map from what is shown to
    /// the value. It is asked when the command is opened, and again whenever one of its fields has changed.
    /// </summary>
    public string? Options { get; init; }
}
