namespace Vortane.Infrastructure;

/// <summary>Puts a name before every message.</summary>
public sealed class NamedLoggerDecorator(ILogger logger, string sourceName) : ILogger
{
    private readonly ILogger _logger = logger;
    private readonly string _sourceName = sourceName;

    public bool Keeps(LogType type) => _logger.Keeps(type);

    public void Log(string? message, LogLevel level) => _logger.Log($"{_sourceName} | {message} ", level);

    public void LogException(Exception exception, LogLevel level) => Log(exception.Message, level);
}
