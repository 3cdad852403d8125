using System.Collections.Frozen;

namespace Vortane.Infrastructure;

public static class LoggingHelper
{
    /// <summary>
    /// Classes of the battle whose injected loggers are silent. They are listed by name, because the core doesn't know
    /// the battle's classes.
    /// </summary>
    public static readonly FrozenSet<string> BannedTypes = FrozenSet.Create(
        "ImpactState",
        "KillStreakServerHandler",
        "StreakBonusBlocker",
        "Mine",
        "StreakBonusState",
        "UnitEffectsArea",
        "StreakBonusInitializeObservable",
        "StreakBonusSpawner",
        "OldUnitMineDestroyer",
        "StreakBonusMediator");

    /// <summary>The method that writes a line of this level to a log.</summary>
    public static Action<Log, ReadOnlySpan<char>> GetPlatformLogger(LogLevel level) => level switch
    {
        LogLevel.Info => static (log, line) => log.Info(line),
        LogLevel.Warning => static (log, line) => log.Warning(line),
        LogLevel.Error or LogLevel.Critical => static (log, line) => log.Error(line),
        _ => throw new NotImplementedException($"LogLevel '{level}' logging not implemented."),
    };

    /// <summary>
    /// Whether it is a note of a single class for developers: written by the class's logger, or with its name as the tag.
    /// </summary>
    public static bool IsNoteOfClass(LogEntry entry) =>
        entry.Type == LogType.Plain && (entry.Tag is not null || entry.Text.StartsWith($"| {nameof(LogLevel.Info)} |", StringComparison.Ordinal));

    public static bool IsGenericLoggerTypeBanned(Type loggerSourceType) => BannedTypes.Contains(loggerSourceType.Name);
}
