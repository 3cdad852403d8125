using System.Collections.Frozen;

namespace Vortane.Infrastructure;

public static class LoggingHelper
{
    /// <summary>Classes of the battle whose injected loggers are silent. By name, for the core knows no battle.</summary>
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

    /// <summary>What writes a line of that level to a log.</summary>
    public static Action<Log, ReadOnlySpan<char>> GetPlatformLogger(LogLevel level) => level switch
    {
        LogLevel.Info => static (log, line) => log.Info(line),
        LogLevel.Warning => static (log, line) => log.Warning(line),
        LogLevel.Error or LogLevel.Critical => static (log, line) => log.Error(line),
        _ => throw new NotImplementedException($"LogLevel '{level}' logging not implemented."),
    };

    public static bool IsGenericLoggerTypeBanned(Type loggerSourceType) => BannedTypes.Contains(loggerSourceType.Name);
}
