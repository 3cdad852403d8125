namespace Vortane.Infrastructure;

/// <summary>Texts for a remaining time, in the player's language.</summary>
public static class TimeExtensions
{
    private static readonly Term DaysTerm = "Common/Time/Days";
    private static readonly Term HoursTerm = "Common/Time/Hours";
    private static readonly Term MinutesTerm = "Common/Time/Minutes";

    /// <summary>A clock such as "23:05:09"; from one day on, whole days.</summary>
    public static string ToCardNotation(this TimeSpan timeSpan) => timeSpan.TotalDays < 1
        ? $"{timeSpan.Hours:00}:{timeSpan.Minutes:00}:{timeSpan.Seconds:00}"
        : $"{timeSpan.Days} {DaysTerm}";

    public static string ToToastNotation(this TimeSpan timeSpan) =>
        $"{(int)timeSpan.TotalHours:00} {HoursTerm} {timeSpan.Minutes:00} {MinutesTerm}";
}
