namespace Vortane.Infrastructure;

/// <summary>A time span as content stores it: in units of 100 nanoseconds.</summary>
public struct UTimeSpan
{
    [Authored] private long _ticks;

    public static UTimeSpan FromTicks(long ticks) => new() { _ticks = ticks };

    public static implicit operator TimeSpan(UTimeSpan span) => TimeSpan.FromTicks(span._ticks);

    public static implicit operator UTimeSpan(TimeSpan span) => FromTicks(span.Ticks);
}
