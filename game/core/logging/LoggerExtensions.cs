/*
 * Gives loggers a short method for each level. Only LogInfo asks first whether the message is
 * kept; the other levels go straight to the logger.
 */
using System.Runtime.CompilerServices;

namespace Vortane.Infrastructure;

public static class LoggerExtensions
{
    public static void LogInfo(this ILogger logger, string? message)
    {
        if (logger.Keeps(LogType.Plain))
            logger.Log(message, LogLevel.Info);
    }

    /// <inheritdoc cref="LogText"/>
    public static void LogInfo(this ILogger logger, [InterpolatedStringHandlerArgument(nameof(logger))] LogText message)
    {
        // Interpolated texts choose this overload, and the handler receives the logger before its
        // parts are appended.
        if (!message.IsKept)
            return;
        logger.Log(message.Text, LogLevel.Info);
        // Cleared only after Log has read the text.
        message.Clear();
    }

    public static void LogWarning(this ILogger logger, string? message) => logger.Log(message, LogLevel.Warning);

    public static void LogError(this ILogger logger, string? message) => logger.Log(message, LogLevel.Error);

    public static void LogCritical(this ILogger logger, string? message) => logger.Log(message, LogLevel.Critical);
}
