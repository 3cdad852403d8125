namespace Vortane.Infrastructure;

public static class LoggerExtensions
{
    public static void LogInfo(this ILogger logger, string? message) => logger.Log(message, LogLevel.Info);

    public static void LogWarning(this ILogger logger, string? message) => logger.Log(message, LogLevel.Warning);

    public static void LogError(this ILogger logger, string? message) => logger.Log(message, LogLevel.Error);

    public static void LogCritical(this ILogger logger, string? message) => logger.Log(message, LogLevel.Critical);
}
