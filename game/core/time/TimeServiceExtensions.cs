namespace Vortane.Infrastructure;

public static class TimeServiceExtensions
{
    /// <summary>No game was played before this day. A clock that shows an earlier date has lost its battery.</summary>
    private static readonly DateTime FirstDay = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// A stored past moment that lies in the future, or before the game existed, was stored while the clock was wrong.
    /// It is replaced by the present moment, which has to be stored: else the player would wait for as long as the
    /// clock was ahead, or get the rewards of years at once. The minimum means "never" and stays.
    /// </summary>
    /// <param name="correct">Stores the corrected moment.</param>
    /// <returns>The moment to use. Ask at each use, for the right time may become known long after the start.</returns>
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
