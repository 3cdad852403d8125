namespace Engine;

/// <summary>
/// A text file that grows by lines, each written at once, so that the last ones before a crash are there. A full file
/// is kept once as "….old": a server that runs for months doesn't fill the disk.
/// </summary>
public sealed class RollingFile(string path, long longest = 10_000_000) : IDisposable
{
    private StreamWriter? _output;

    public void WriteLine(ReadOnlySpan<char> line)
    {
        _output ??= Open();
        _output.WriteLine(line);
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
