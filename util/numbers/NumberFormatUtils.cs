namespace Corestone.Runtime;

public static class NumberFormatUtils
{
    public const double Ten = 10;
    public const double Thousand = 1_000;
    public const double Million = 1_000_000;
    public const double Billion = 1_000_000_000;

    /// <summary>Converts a number to a short text such as "1.9K". Further digits are cut off, not rounded.</summary>
    public static string ToCompactString(int number) => Math.Abs((double)number) switch
    {
        < Thousand or > int.MaxValue => number.ToString(),
        < Million => $"{TruncateToOneSymbolAfterComma(number / Thousand):N1}K",
        < Billion => $"{TruncateToOneSymbolAfterComma(number / Million):N1}M",
        _ => $"{TruncateToOneSymbolAfterComma(number / Billion):N1}B",
    };

    public static double TruncateToOneSymbolAfterComma(double abs) => Math.Truncate(abs * Ten) / Ten;
}
