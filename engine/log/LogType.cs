namespace Engine;

/// <summary>The kinds of log entries, least severe first: a filter keeps its own kind and all that come after it.</summary>
public enum LogType
{
    Plain,
    Warning,

    /// <summary>Exists for settings that name it as a filter; nothing writes it.</summary>
    Assert,
    Error,
    Exception,
}
