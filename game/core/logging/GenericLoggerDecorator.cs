/*
 * Passes each call to a NamedLoggerDecorator made with T's short name, so classes with the same
 * name in different namespaces look alike in the log.
 */
namespace Vortane.Infrastructure;

/// <summary>Puts the name of its class before every message.</summary>
public sealed class GenericLoggerDecorator<T>(ILogger logger) : ILogger<T>
{
    private readonly NamedLoggerDecorator _logger = new(logger, typeof(T).Name);

    public bool Keeps(LogType type) => _logger.Keeps(type);

    public void Log(ReadOnlySpan<char> message, LogLevel level) => _logger.Log(message, level);

    public void LogException(Exception exception, LogLevel level) => _logger.LogException(exception, level);
}
