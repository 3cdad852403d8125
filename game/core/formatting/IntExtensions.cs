namespace Vortane.Infrastructure;

public static class IntExtensions
{
    /// <inheritdoc cref="NumberShortNotationUtils"/>
    public static string ToShortNotation(this int value) => NumberShortNotationUtils.ToShortNotation(value);
}
