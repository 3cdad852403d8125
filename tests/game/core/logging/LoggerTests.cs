/*
 * Checks the loggers that write to a world's log, whether made by LoggerFactory or resolved from
 * the container. The constructor gives the world a log that writes to _recorder and installs the
 * logging services. A test enters the world, logs, and compares the recorded type and text of the
 * entries.
 */
using Engine.Tests;

namespace Vortane.Infrastructure.Tests;

public sealed class LoggerTests : IDisposable
{
    private readonly LogRecorder _recorder = new();
    private readonly World _world;

    public LoggerTests()
    {
        _world = new World(new WorldSettings { Log = new Log(_recorder) });
        _world.Container.Install<LoggingInstaller>();
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Critical shares the entry type of Error, so only the text tells them apart.
    /// </summary>
    [Theory]
    [InlineData(LogLevel.Info, LogType.Plain, "| Info | hello |")]
    [InlineData(LogLevel.Warning, LogType.Warning, "| Warning | hello |")]
    [InlineData(LogLevel.Error, LogType.Error, "| Error | hello |")]
    [InlineData(LogLevel.Critical, LogType.Error, "| Critical | hello |")]
    public void LevelsHaveTheirOwnEntries(LogLevel level, LogType type, string text)
    {
        using var entered = _world.Enter();
        LoggerFactory.CreateLogger().Log("hello", level);
        Assert.Equal((type, text), Entries.Single());
    }

    [Fact]
    public void SourceStandsBeforeTheMessage()
    {
        using var entered = _world.Enter();
        LoggerFactory.CreateLogger("PositionHelper").LogWarning("no ground");
        _world.Container.Resolve<ILogger<LoggerTests>>().LogException(new InvalidOperationException("broken"), LogLevel.Error);
        Assert.Equal([(LogType.Warning, "| Warning | PositionHelper | no ground  |"), (LogType.Error, "| Error | LoggerTests | broken  |")], Entries);
    }

    [Fact]
    public void NotesOfClassesCanBeToldFromWhatConcernsEverybody()
    {
        using var entered = _world.Enter();
        LoggerFactory.CreateLogger<Mine>().LogInfo("ticks");
        _world.Log.Info("ticks", nameof(Mine));
        // Both ways of naming a source count as a note of a class: a typed logger and a source
        // passed to the world's log.
        Assert.All(_recorder.Entries, entry => Assert.True(LoggingHelper.IsNoteOfClass(entry), entry.ToString()));
        LoggerFactory.CreateLogger<Mine>().LogWarning("ticks too fast");
        _world.Log.Info("Anna has joined.");
        // Skips the two notes above. A warning concerns everybody even if it has a source, and so
        // does an info entry without one.
        Assert.All(_recorder.Entries.Skip(2), entry => Assert.False(LoggingHelper.IsNoteOfClass(entry), entry.ToString()));
    }

    [Fact]
    public void OnlyTheInjectedLoggerOfALoudClassIsSilent()
    {
        using var entered = _world.Enter();
        _world.Container.Resolve<ILogger<Mine>>().LogException(new InvalidOperationException("broken"), LogLevel.Critical);
        // Even a critical exception is dropped by the resolved logger of Mine, though the resolved
        // logger of LoggerTests does write. The factory's logger for the same class isn't
        // affected.
        Assert.Empty(Entries);
        LoggerFactory.CreateLogger<Mine>().LogInfo("tick");
        Assert.Single(Entries);
    }

    [Fact]
    public void UnknownLevelFails()
    {
        // 4 is outside the levels the logger handles, and it throws instead of falling back to
        // another level.
        var failure = Assert.Throws<NotImplementedException>(() => LoggerFactory.CreateLogger().Log("hello", (LogLevel)4));
        Assert.Equal("LogLevel '4' logging not implemented.", failure.Message);
    }

    [Fact]
    public async Task LoggerMadeInAWorldWritesThereFromAnyThread()
    {
        ILogger logger;
        using (_world.Enter())
            logger = LoggerFactory.CreateLogger();
        // The world has been left by now and the call comes from a pool thread. The logger must
        // therefore have kept the world's log when it was made.
        await Task.Run(() => logger.LogInfo("from a worker"));
        Assert.Single(Entries);
    }

    private IEnumerable<(LogType, string)> Entries => _recorder.Entries.Select(entry => (entry.Type, entry.Text));

    private sealed class Mine;
}
