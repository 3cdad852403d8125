namespace Vortane.Infrastructure;

/// <summary>Writes log messages of a class for developers. It filters nothing; the log behind it does.</summary>
public interface ILogger : ILogFilter
{
    void Log(ReadOnlySpan<char> message, LogLevel level);

    /// <summary>Writes only the exception's message.</summary>
    void LogException(Exception exception, LogLevel level);
}

/// <summary>The logger of one class, whose name stands before every message.</summary>
public interface ILogger<T> : ILogger;
