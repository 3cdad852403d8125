namespace Engine;

/// <summary>Writes to a file, in UTC.</summary>
public sealed class FileLog(RollingFile file, TimeProvider? time = null) : ILogSink
{
    private readonly TimeProvider _time = time ?? TimeProvider.System;

    public void Write(LogEntry entry) => file.WriteLine(LogLine.Format(entry, _time.GetUtcNow(), coloured: false));
}
