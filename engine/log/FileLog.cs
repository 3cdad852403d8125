namespace Engine;

/// <summary>
/// Writes to a file, each entry at once, so that the last words before a crash are there. A full file is
/// kept once as "….old": a server that runs for months doesn't fill the disk.
/// </summary>
public sealed class FileLog(string path, long longest = 10_000_000, TimeProvider? time = null) : ILogSink, IDisposable
{
    private readonly TimeProvider _time = time ?? TimeProvider.System;
    private StreamWriter? _output;

    public void Write(LogEntry entry)
    {
        _output ??= Open();
        _output.WriteLine(LogLine.Format(entry, _time.GetUtcNow(), coloured: false));
        if (_output.BaseStream.Length < longest)
            return;
        Dispose();
        File.Move(path, path + ".old", overwrite: true);
    }

    public void Dispose()
    {
        _output?.Dispose();
        _output = null;
    }

    private StreamWriter Open()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        return new StreamWriter(path, append: true) { AutoFlush = true };
    }
}
