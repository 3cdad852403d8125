namespace Engine;

/// <summary>
/// One entry of the log. The text is a single line, colour marks included; only an exception's goes over
/// several, with the stack.
/// </summary>
public readonly record struct LogEntry(LogType Type, string Text, string? Tag = null, Exception? Failure = null)
{
    public DateTimeOffset Time { get; init; }

    public override string ToString() => string.IsNullOrEmpty(Tag) ? Text : $"[{Tag}] {Text}";
}
