using System.Globalization;

namespace Vortane.Core.UI.Screens.Shop;

public static class ChanceExtensions
{
    /// <summary>A part of 1 as percents with two places.</summary>
    public static string ToChance(this float chance) => string.Create(CultureInfo.InvariantCulture, $"{chance * 100:F2}%");
}
