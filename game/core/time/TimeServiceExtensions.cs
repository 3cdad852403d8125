namespace Vortane.Infrastructure;

public static class TimeServiceExtensions
{
    /// <summary>Nobody has played before it. A clock that shows an earlier date has lost its battery and knows nothing.</summary>
    private static readonly DateTime FirstDay = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// A moment noted as past that lies ahead, or before anybody has played, was noted by a clock set wrong. It is now then,
    /// and has to be kept as that: else the player would wait for as long as the clock was ahead, or get at once what comes
    /// within years. The minimum means "never" and stays.
    /// </summary>
    /// <param name="correct">Keeps the corrected moment.</param>
    /// <returns>The moment to go by. Ask at each use, for the right time may come long after the start.</returns>
    public static DateTime NotAhead(this ITimeService time, DateTime past, Action<DateTime> correct)
    {
        var now = time.UtcNow;
        if (now < FirstDay)
            return past < now ? past : now;
        if (past == DateTime.MinValue || past >= FirstDay && past <= now)
            return past;
        correct(now);
        return now;
    }
}
