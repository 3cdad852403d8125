namespace Vortane.Core.UI.Screens;

public static class UIRankTextHelper
{
    private static readonly string[] romanNumerals = ["", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI"];

    /// <summary>A rank in roman numerals, up to XI; nothing for 0 and below.</summary>
    public static string ConvertRankToString(int rank) => rank < 0 ? "" : rank < romanNumerals.Length ? romanNumerals[rank] : rank.ToString();
}
