namespace Vortane.Infrastructure;

/// <summary>The logger that the container gives to a class. It is silent for those that would flood the log.</summary>
public sealed class OpenGenericLoggerFactoryDecorator<T> : ILogger<T>
{
    private readonly ILogger<T>? _logger = LoggingHelper.IsGenericLoggerTypeBanned(typeof(T)) ? null : LoggerFactory.CreateLogger<T>();

    public bool Keeps(LogType type) => _logger is not null && _logger.Keeps(type);

    public void Log(ReadOnlySpan<char> message, LogLevel level) => _logger?.Log(message, level);

    public void LogException(Exception exception, LogLevel level) => _logger?.LogException(exception, level);
}
