using System.Globalization;

namespace Vortane.Infrastructure;

/// <summary>Short texts for amounts, such as "12,3K". The comma is the same in every language.</summary>
public static class NumberShortNotationUtils
{
    public static string ToShortNotation(float value)
    {
        var size = Math.Abs((double)value);
        var sign = value < 0 ? "-" : "";
        return size switch
        {
            < 10_000 => value.ToString(CultureInfo.InvariantCulture),
            // Above this the tenths would be rounded up to 100,0.
            < 99_950 => $"{sign}{WithTenths(size / 1_000)}K",
            < 1_000_000 => $"{sign}{Math.Max(Math.Floor(size / 1_000), 100)}K",
            _ => $"{sign}{WithTenths(size / 1_000_000)}M",
        };
    }

    public static string ToShortNotation(int value) => ToShortNotation((float)value);

    public static string ToShortNotation(long value) => ToShortNotation((float)value);

    private static string WithTenths(double number)
    {
        var tenths = Math.Round(number * 10);
        return $"{Math.Floor(tenths / 10)},{tenths % 10}";
    }
}
