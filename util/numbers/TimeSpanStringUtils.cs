namespace Corestone.Runtime;

/// <summary>Formats times as on a clock. The first number has no upper limit: a day and two hours are 26 hours.</summary>
public static class TimeSpanStringUtils
{
    public const string DefaultDelimiter = ":";

    public static string ToHhMmSs(TimeSpan timeSpan, string delimiter = DefaultDelimiter) =>
        $"{(int)timeSpan.TotalHours:00}{delimiter}{timeSpan.Minutes:00}{delimiter}{timeSpan.Seconds:00}";

    public static string ToHhMm(TimeSpan timeSpan, string delimiter = DefaultDelimiter) =>
        $"{(int)timeSpan.TotalHours:00}{delimiter}{timeSpan.Minutes:00}";

    public static string ToMmSs(TimeSpan timeSpan, string delimiter = DefaultDelimiter) =>
        $"{(int)timeSpan.TotalMinutes:00}{delimiter}{timeSpan.Seconds:00}";
}
