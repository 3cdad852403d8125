namespace Engine;

/// <summary>
/// A text file that grows by lines, each written at once, so that the last ones before a crash are there. A full file
/// is kept once as "….old": a server that runs for months doesn't fill the disk. Several programs may write to one.
/// </summary>
public sealed class RollingFile(string path, long longest = 10_000_000) : IDisposable
{
    private StreamWriter? _output;

    public void WriteLine(ReadOnlySpan<char> line)
    {
        _output ??= Open();
        _output.BaseStream.Seek(0, SeekOrigin.End);
        _output.WriteLine(line);
        if (_output.BaseStream.Length < longest)
            return;
        Dispose();
        // Another program may have moved the full file already. Then this is the new one, which must not replace it.
        if (new FileInfo(path) is { Exists: true } file && file.Length >= longest)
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
        // Without a buffer nothing is left over when the disk is full, so that closing it can't fail.
        return new StreamWriter(new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0)) { AutoFlush = true };
    }
}
