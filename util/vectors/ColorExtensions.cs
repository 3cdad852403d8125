using Engine;

namespace Corestone.Runtime;

public static class ColorExtensions
{
    public static Color SetAlpha(this Color color, float alpha) => color.WithAlpha(alpha);

    /// <summary>Converts the colour to hexadecimal digits, RRGGBBAA, without a leading "#".</summary>
    public static string ToHtml(this Color color) => color.ToHex();

    /// <summary>Puts the message into a tag with this colour, for the log and other rich text.</summary>
    public static string ToLogMessage(this Color color, string message) => $"<color=#{color.ToHtml()}>{message}</color>";
}
