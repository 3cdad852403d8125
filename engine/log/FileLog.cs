namespace Engine;

/// <summary>Writes to a file, in UTC.</summary>
public sealed class FileLog(RollingFile file) : ILogSink
{
    public void Write(LogEntry entry)
    {
        var line = LogLine.Format(entry, entry.Time, coloured: false);
        file.WriteLine(line.Text);
        line.Clear();
    }
}
