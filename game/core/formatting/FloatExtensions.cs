namespace Vortane.Infrastructure;

public static class FloatExtensions
{
    /// <inheritdoc cref="NumberShortNotationUtils"/>
    public static string ToShortNotation(this float value) => NumberShortNotationUtils.ToShortNotation(value);

    /// <summary>A coarse time such as "30s" or "5m", so that analytics can group players by it.</summary>
    public static string ToPlaytimeString(this float seconds) => TimeSpan.FromSeconds(seconds) switch
    {
        { TotalMinutes: < 1 } => $"{RoundDownToTen(seconds)}s",
        { TotalMinutes: < 2 } => "1m",
        { TotalMinutes: < 5 } => "2m",
        { TotalMinutes: < 10 } => "5m",
        { TotalHours: < 1 } time => $"{RoundDownToTen(time.TotalMinutes)}m",
        var time => $"{Math.Floor(time.TotalHours)}h",
    };

    private static double RoundDownToTen(double number) => Math.Floor(number / 10) * 10;
}
