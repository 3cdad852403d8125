/*
 * Maps the log's entry types to levels: Assert counts as Info, Exception as Error, and none gives
 * Critical. An unlisted type throws.
 */
namespace Vortane.Infrastructure;

public static class LogLevelExtensions
{
    public static LogLevel ToCoreLogLevel(this LogType type) => type switch
    {
        LogType.Plain or LogType.Assert => LogLevel.Info,
        LogType.Warning => LogLevel.Warning,
        LogType.Error or LogType.Exception => LogLevel.Error,
        _ => throw new ArgumentOutOfRangeException(null, $"{nameof(LogType)} '{type}' mapping to '{nameof(LogLevel)}' not implemented."),
    };
}
