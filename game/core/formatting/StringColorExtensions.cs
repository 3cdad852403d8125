namespace Vortane.Infrastructure;

public static class StringColorExtensions
{
    /// <summary>The text in a tag that gives it a colour: "#" with hexadecimal digits, or a name.</summary>
    public static string ColorizeHtml(this string text, string colorHtml) => $"<color={colorHtml}>{text}</color>";

    public static string Colorize(this string text, Color color) => color.ToLogMessage(text);
}
