namespace Engine;

/// <summary>Where log entries end up. Called from any thread, one entry at a time, in order; it must not log itself.</summary>
public interface ILogSink
{
    void Write(LogEntry entry);
}
