namespace Vortane.Infrastructure;

public static class TimeServiceExtensions
{
    /// <summary>
    /// A moment noted as past that lies ahead was noted by a clock set wrong. It is now then, and has to be kept as that:
    /// else the player would wait for as long as the clock was ahead.
    /// </summary>
    /// <param name="correct">Keeps the corrected moment.</param>
    /// <returns>The moment to go by. Ask at each use, for the right time may come long after the start.</returns>
    public static DateTime NotAhead(this ITimeService time, DateTime past, Action<DateTime> correct)
    {
        var now = time.UtcNow;
        if (past <= now)
            return past;
        correct(now);
        return now;
    }
}
