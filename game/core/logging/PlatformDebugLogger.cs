using System.Runtime.CompilerServices;

namespace Vortane.Infrastructure;

/// <summary>
/// Writes to the log of the running world. Worker threads have none; there it uses the world in which the logger was
/// created. Therefore a logger can be created anywhere, even a static one.
/// </summary>
public class PlatformDebugLogger : ILogger
{
    private readonly Log? _home = World.CurrentOrNull?.Log;

    private Log? Target => World.CurrentOrNull?.Log ?? _home;

    public bool Keeps(LogType type) => Target is { } log && log.Keeps(type);

    public virtual void Log(ReadOnlySpan<char> message, LogLevel level)
    {
        var line = FormatMessage(message, level);
        var write = LoggingHelper.GetPlatformLogger(level);
        if (Target is { } log)
            write(log, line.Text);
        line.Clear();
    }

    /// <summary>The caller clears it after use.</summary>
    public virtual DefaultInterpolatedStringHandler FormatMessage(ReadOnlySpan<char> message, LogLevel level) => $"| {level} | {message} |";

    public void LogException(Exception exception, LogLevel level) => Log(exception.Message, level);
}
