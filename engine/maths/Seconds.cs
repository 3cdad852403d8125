namespace Engine;

/// <summary>Converts seconds to time spans.</summary>
public static class Seconds
{
    /// <summary>
    /// Rounds to whole milliseconds, half away from zero. The standard conversion keeps fractions, whose sums would
    /// deviate from clocks that count milliseconds.
    /// </summary>
    public static TimeSpan ToTimeSpan(this double seconds)
    {
        var milliseconds = seconds * 1000;
        return TimeSpan.FromMilliseconds(Math.Truncate(milliseconds + Math.CopySign(0.5, milliseconds)));
    }

    /// <inheritdoc cref="ToTimeSpan(double)"/>
    public static TimeSpan ToTimeSpan(this float seconds) => ToTimeSpan((double)seconds);
}
