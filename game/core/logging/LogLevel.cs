/*
 * Ranks log messages by severity, from Info up to Critical.
 */
namespace Vortane.Infrastructure;

public enum LogLevel : byte
{
    Info = 0,
    Warning = 1,
    Error = 2,
    Critical = 3,
}
