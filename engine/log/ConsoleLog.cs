namespace Engine;

/// <summary>Writes to the terminal, with colours where it shows them.</summary>
public sealed class ConsoleLog(TextWriter output, bool coloured) : ILogSink
{
    /// <summary>The program's own terminal; colours stay out of files and pipes.</summary>
    public ConsoleLog() : this(new TerminalWriter(Console.Out), !Console.IsOutputRedirected && ShowsColours)
    {
    }

    // The old console window of Windows prints the colour codes instead of obeying them.
    private static bool ShowsColours =>
        !OperatingSystem.IsWindows() || Environment.GetEnvironmentVariable("WT_SESSION") is not null;

    /// <summary>Waits until everything written has reached the terminal, so that other output can follow it.</summary>
    public void Flush() => output.Flush();

    public void Write(LogEntry entry)
    {
        var line = LogLine.Format(entry, entry.Time.ToLocalTime(), coloured);
        output.WriteLine(line.Text);
        line.Clear();
    }
}
