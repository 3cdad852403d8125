using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>An entry as a person reads it in a terminal or a file.</summary>
internal static partial class LogLine
{
    private const string End = "\e[0m";

    /// <summary>Letters that could begin a new line or steer the terminal.</summary>
    public static bool IsUnsafe(char letter) => char.IsControl(letter) || letter is '\u2028' or '\u2029';

    /// <summary>
    /// The caller clears the result after writing it, so that its memory is used again: a battle logs
    /// a hundred lines a second.
    /// </summary>
    public static DefaultInterpolatedStringHandler Format(LogEntry entry, DateTimeOffset time, bool coloured)
    {
        var (word, colour) = entry.Type switch
        {
            LogType.Plain => ("", ""),
            LogType.Warning => ("warning: ", "\e[33m"),
            _ => ("error: ", "\e[31m"),
        };
        var text = entry.ToString();
        if (entry.Failure is not null)
            text = Indented(text);
        if (ColourMark().IsMatch(text))
            text = Resolve(text, coloured, colour);
        return $"{time:HH:mm:ss.fff} {(coloured ? colour : "")}{word}{text}{(coloured ? End : "")}";
    }

    /// <summary>Turns the colour marks into those of the terminal, or takes them out.</summary>
    /// <param name="colour">Of the text around them.</param>
    private static string Resolve(string text, bool coloured, string colour) =>
        ColourMark().Replace(text, mark => !coloured ? "" : mark.Groups[1].Success ? Start(mark.Groups[1].Value) : End + colour);

    /// <summary>Sets the stack apart, so that no line of a message can pass for an entry of its own.</summary>
    private static string Indented(string text)
    {
        var lines = text.Split('\n');
        for (var i = 0; i < lines.Length; i++)
            lines[i] = string.Concat(lines[i].Where(letter => !IsUnsafe(letter)));
        return string.Join("\n    ", lines);
    }

    private static string Start(string hex)
    {
        var colour = int.Parse(hex, NumberStyles.HexNumber);
        return $"\e[38;2;{colour >> 16};{colour >> 8 & 255};{colour & 255}m";
    }

    [GeneratedRegex("<color=#([0-9A-Fa-f]{6})(?:[0-9A-Fa-f]{2})?>|</color>")]
    private static partial Regex ColourMark();
}
