using Engine;

namespace Corestone.Runtime;

public static class ColorExtensions
{
    public static Color SetAlpha(this Color color, float alpha) => color.WithAlpha(alpha);

    /// <summary>Eight hexadecimal digits, RRGGBBAA, without a leading "#".</summary>
    public static string ToHtml(this Color color) => color.ToHex();

    /// <summary>The message in a tag that gives it this colour, in the log and in other rich text.</summary>
    public static string ToLogMessage(this Color color, string message) => $"<color=#{color.ToHtml()}>{message}</color>";
}
