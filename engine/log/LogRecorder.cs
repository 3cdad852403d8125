namespace Engine;

/// <summary>
/// Remembers all entries for a test, which ends with <see cref="ThrowIfUnexpected"/>: an error that nobody
/// expected is a fault, even where everything else went well.
/// </summary>
public sealed class LogRecorder : ILogSink
{
    private readonly Lock _lock = new();
    private readonly List<LogEntry> _entries = [];
    private readonly List<string> _expected = [];

    public IReadOnlyList<LogEntry> Entries
    {
        get
        {
            lock (_lock)
                return [.. _entries];
        }
    }

    /// <summary>Errors and exceptions with this text in them are part of the test.</summary>
    public void Expect(string text)
    {
        lock (_lock)
            _expected.Add(text);
    }

    public void Write(LogEntry entry)
    {
        lock (_lock)
            _entries.Add(entry);
    }

    public void ThrowIfUnexpected()
    {
        var unexpected = Entries
            .Where(entry => entry.Type >= LogType.Error && !_expected.Exists(entry.ToString().Contains))
            .ToArray();
        if (unexpected.Length > 0)
            throw new InvalidOperationException($"The log holds {unexpected.Length} errors that the test did not expect:\n{string.Join('\n', unexpected)}");
    }
}
