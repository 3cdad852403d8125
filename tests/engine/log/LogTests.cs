/*
 * Checks the path of an entry from Log through its filter to one or more sinks: recorder, console
 * and file. The recorder shows what arrived, string writers stand in for a terminal, and small
 * failing or blocking classes at the end play broken outputs. The common rule is that trouble in
 * one sink must neither reach the caller nor keep the entry from the other sinks. Tests that read
 * a console fed by TerminalWriter must flush it first, since it does not write on the caller's
 * thread.
 */
namespace Engine.Tests;

public class LogTests
{
    private readonly LogRecorder _recorder = new();

    /// <summary>
    /// Severity rises from Plain over Warning and Assert to Error and Exception. No entry of type
    /// Assert is written here, so that filter keeps the same two entries as Error does.
    /// </summary>
    [Theory]
    [InlineData(LogType.Plain, "plain warning error exception")]
    [InlineData(LogType.Warning, "warning error exception")]
    [InlineData(LogType.Assert, "error exception")]
    [InlineData(LogType.Error, "error exception")]
    [InlineData(LogType.Exception, "exception")]
    public void FilterKeepsWhatIsAtLeastAsSevere(LogType filter, string kept)
    {
        var log = new Log(_recorder) { Filter = filter };
        log.Info("plain");
        log.Warning("warning");
        log.Error("error");
        log.Exception(new InvalidOperationException("exception"));
        Assert.Equal(kept, string.Join(' ', _recorder.Entries.Select(entry => entry.Failure?.Message ?? entry.Text)));
    }

    [Fact]
    public void TextThatNobodyReadsIsNotBuilt()
    {
        var log = new Log(_recorder) { Filter = LogType.Warning };
        var built = 0;
        // The increment inside the placeholder is the probe: it runs only if the text is really
        // built. With Plain entries filtered out, built stays 0, and the next call makes it 1,
        // padded to three places.
        log.Info($"unit {++built}");
        Assert.Equal(0, built);
        log.Filter = LogType.Plain;
        log.Info($"unit {++built,3} at {0.5:0.00}", "Mine");
        Assert.Equal("[Mine] unit   1 at 0.50", Assert.Single(log.Lines));
    }

    [Fact]
    public void StackOfAFailureIsWrittenOnce()
    {
        var log = new Log(_recorder);
        var failure = new IOException("The disk is full.");
        log.Exception(failure);
        log.Error("The game can't be saved.");
        // The same exception object was already written in full, so only its message appears, even
        // with another entry in between. The new object below has an equal message but counts as a
        // new failure and is written in full again.
        log.Exception(failure, "menu");
        log.Exception(new IOException("The disk is full."));
        Assert.Equal(
            ["System.IO.IOException: The disk is full.", "The game can't be saved.", "[menu] The disk is full.", "System.IO.IOException: The disk is full."],
            _recorder.Entries.Select(entry => entry.ToString()));
    }

    /// <summary>
    /// Line breaks in a message may survive, but no resulting line may begin like a genuine entry
    /// with a time and a level. The escape character must vanish too, as a terminal would obey the
    /// sequence after it and clear the screen.
    /// </summary>
    [Fact]
    public void PlayersCannotForgeEntries()
    {
        var output = new StringWriter();
        var log = new Log(new ConsoleLog(output, coloured: false));
        log.Info("Ann\r\n00:00:00.000 error: all is lost\e[2J joined");
        log.Exception(new InvalidOperationException("Ann\n00:00:00.000 error: all is lost"));
        var lines = output.ToString().TrimEnd().Split('\n');
        Assert.Equal(3, lines.Length);
        Assert.DoesNotContain(lines, line => line.StartsWith("00:00:00.000 error"));
        Assert.DoesNotContain('\e', output.ToString());
    }

    /// <summary>
    /// FF0080 becomes 255;0;128. The closing mark resets all colours, so the warning's own colour
    /// (33) has to be set again for the rest of the line. Without colours the marks are dropped,
    /// while the recorder keeps the raw text.
    /// </summary>
    [Theory]
    [InlineData(true, "a \e[38;2;255;0;128mb\e[0m\e[33m c\e[0m")]
    [InlineData(false, "a b c")]
    public void ColourMarksAreResolvedWhereTheyCanBeSeen(bool coloured, string expected)
    {
        var output = new StringWriter();
        var log = new Log(_recorder, new ConsoleLog(output, coloured));
        log.Warning("a <color=#FF0080>b</color> c");
        Assert.EndsWith("warning: " + expected, output.ToString().TrimEnd('\r', '\n'));
        Assert.Equal("a <color=#FF0080>b</color> c", _recorder.Entries[0].Text);
    }

    [Fact]
    public void ManyThreadsWriteInOneOrderAndABrokenSinkHurtsNobody()
    {
        var second = new LogRecorder();
        // The broken sink stands between the recorders, so the second one fills only if the log
        // carries on after an exception. Their entries must match in order too, whatever order the
        // threads arrived in.
        var log = new Log(_recorder, new BrokenSink(), second);
        Parallel.For(0, 1000, i => log.Info($"{i}"));
        Assert.Equal(1000, _recorder.Entries.Count);
        Assert.Equal(_recorder.Entries, second.Entries);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void AFullFileIsKeptOnceAndANewOneBegins(int programs)
    {
        var folder = Directory.CreateTempSubdirectory();
        var path = Path.Combine(folder.FullName, "logs", "game.log");
        var files = new RollingFile[programs];
        for (var i = 0; i < programs; i++)
            files[i] = new RollingFile(path, longest: 1000);
        // The writer changes after every seven numbers: with three files, entries 1 to 6 go to the
        // first, 7 to 13 to the second, 14 to 20 to the third and 21 to 27 to the first again.
        // Each must therefore cope with another one having moved the shared file away.
        for (var i = 1; i <= 100; i++)
            new Log(new FileLog(files[i / 7 % programs])).Info($"entry {i:000}");
        foreach (var file in files)
            file.Dispose();

        // The number is the last three characters of a line. How many older entries survive
        // depends on where the file was cut, so only the newest 40, 61 to 100, are required, and
        // only the current file and one ".old" may exist.
        var kept = File.ReadAllLines(path + ".old").Concat(File.ReadAllLines(path)).Select(line => int.Parse(line[^3..])).Order().ToArray();
        Assert.Equal(Enumerable.Range(61, 40), kept.TakeLast(40));
        Assert.Equal(2, Directory.GetFiles(Path.GetDirectoryName(path)!).Length);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void AFullDiskEndsNoProgram()
    {
        // Only Linux has a file that is always full.
        if (!OperatingSystem.IsLinux())
            return;
        using var file = new RollingFile("/dev/full");
        new Log(new FileLog(file), _recorder).Info("lost");
        Assert.Single(_recorder.Entries);
    }

    /// <summary>
    /// The terminal blocks inside its first write while 20,000 lines are logged. Callers must not
    /// wait for it, so the queue has a limit and lines beyond that are dropped.
    /// </summary>
    [Fact]
    public void AStoppedTerminalHoldsNobodyUp()
    {
        using var terminal = new StoppedTerminal();
        var console = new ConsoleLog(new TerminalWriter(terminal), coloured: false);
        var log = new Log(console);
        log.Info("line 0");
        // Otherwise, on a busy machine, the writer might only start in the middle and then write more lines.
        terminal.Holds.Wait();
        for (var i = 1; i < 20_000; i++)
            log.Info($"line {i}");
        terminal.GoOn.Set();
        // Flushing empties the queue, so that the last line finds room in it. The terminal must be
        // released before this.
        console.Flush();
        log.Info("the last one");
        console.Flush();
        var lines = terminal.ToString().TrimEnd().Split(terminal.NewLine);
        Assert.InRange(lines.Length, 1000, 19_999);
        Assert.EndsWith(" the last one", lines[^1]);
        // Each kept line has the number of its own position, which shows that the oldest lines
        // were kept without gaps and the surplus was dropped from the end.
        Assert.All(lines[..^1].Index(), line => Assert.EndsWith($" line {line.Index}", line.Item));
    }

    [Fact]
    public void AClosedTerminalEndsNoProgram()
    {
        var console = new ConsoleLog(new TerminalWriter(new ClosedTerminal()), coloured: false);
        new Log(console, _recorder).Info("lost");
        console.Flush();
        Assert.Single(_recorder.Entries);
    }

    [Fact]
    public void OnlyUnexpectedErrorsFailATest()
    {
        var log = new Log(_recorder);
        // An expected error is recognised by a part of its text. Warnings do not count at all, so
        // the first check passes and only "broken" makes the second one throw.
        _recorder.Expect("port 7777");
        log.Warning("slow");
        log.Error("The port 7777 is taken.");
        _recorder.ThrowIfUnexpected();
        log.Error("broken");
        Assert.Contains("broken", Assert.Throws<InvalidOperationException>(_recorder.ThrowIfUnexpected).Message);
    }

    private sealed class StoppedTerminal : StringWriter
    {
        public ManualResetEventSlim Holds { get; } = new();

        public ManualResetEventSlim GoOn { get; } = new();

        /// <summary>
        /// The wait is in this overload only, so the test relies on TerminalWriter writing through
        /// it; otherwise Holds would never be set. Both events stay set, and later writes pass
        /// straight through.
        /// </summary>
        public override void Write(char[] text, int index, int count)
        {
            Holds.Set();
            GoOn.Wait();
            base.Write(text, index, count);
        }
    }

    /// <summary>Fails as the system's output does when the program was started without one.</summary>
    private sealed class ClosedTerminal : StringWriter
    {
        public override void Write(char[] text, int index, int count) => throw new UnauthorizedAccessException("Bad file descriptor");
    }

    private sealed class BrokenSink : ILogSink
    {
        public void Write(LogEntry entry) => throw new IOException("The disk is full.");
    }
}
