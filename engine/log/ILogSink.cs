namespace Engine;

/// <summary>Receives log entries, in order and one at a time, from any thread. It must not log anything itself.</summary>
public interface ILogSink
{
    void Write(LogEntry entry);
}
