/*
 * Prefixes a message with the source name and hands it to the wrapped logger; of an exception only
 * the message gets through, without its stack trace.
 */
using System.Runtime.CompilerServices;

namespace Vortane.Infrastructure;

/// <summary>Puts a name before every message.</summary>
public sealed class NamedLoggerDecorator(ILogger logger, string sourceName) : ILogger
{
    private readonly ILogger _logger = logger;
    private readonly string _sourceName = sourceName;

    public bool Keeps(LogType type) => _logger.Keeps(type);

    public void Log(ReadOnlySpan<char> message, LogLevel level)
    {
        DefaultInterpolatedStringHandler line = $"{_sourceName} | {message} ";
        _logger.Log(line.Text, level);
        // Clear gives up the buffer that Text points into, so it has to come after the write.
        line.Clear();
    }

    public void LogException(Exception exception, LogLevel level) => Log(exception.Message, level);
}
