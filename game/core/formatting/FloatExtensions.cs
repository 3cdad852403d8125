namespace Vortane.Infrastructure;

public static class FloatExtensions
{
    /// <inheritdoc cref="NumberShortNotationUtils"/>
    public static string ToShortNotation(this float value) => NumberShortNotationUtils.ToShortNotation(value);

    /// <summary>A coarse time such as "30s" or "5m", so that analytics can group players by it.</summary>
    public static string ToPlaytimeString(this float seconds) => (seconds / 60.0) switch
    {
        < 1 => $"{RoundDownToTen(seconds)}s",
        < 2 => "1m",
        < 5 => "2m",
        < 10 => "5m",
        < 60 and var minutes => $"{RoundDownToTen(minutes)}m",
        var minutes => $"{Math.Floor(minutes / 60)}h",
    };

    private static double RoundDownToTen(double number) => Math.Floor(number / 10) * 10;
}
