using System.Text;

namespace Engine;

/// <summary>A value for the placeholder {NAME} in a text. It is inserted as it is, including tags.</summary>
/// <param name="Translates">Whether the value is translated, if it is a term.</param>
public readonly record struct TextValue(string Name, string Value, bool Translates = false)
{
    public static implicit operator TextValue((string Name, string Value) pair) => new(pair.Name, pair.Value);

    /// <summary>
    /// Replaces all placeholders of a text in a single pass, so inserted values are not searched. Placeholders without
    /// a value stay as they are.
    /// </summary>
    internal static string Fill(string text, ReadOnlySpan<TextValue> values, Texts texts)
    {
        if (values.Length == 0 || !text.Contains('{'))
            return text;
        var filled = new StringBuilder(text.Length + 32);
        var rest = text.AsSpan();
        while (rest.IndexOf('{') is >= 0 and var open)
        {
            filled.Append(rest[..open]);
            rest = rest[open..];
            var close = rest.IndexOf('}');
            var value = close < 0 ? null : Find(rest[1..close], values, texts);
            filled.Append(value ?? "{");
            rest = rest[(value is null ? 1 : close + 1)..];
        }

        return filled.Append(rest).ToString();
    }

    private static string? Find(ReadOnlySpan<char> name, ReadOnlySpan<TextValue> values, Texts texts)
    {
        foreach (var value in values)
        {
            if (name.SequenceEqual(value.Name))
                return value.Translates ? texts.Translate(value.Value) : value.Value;
        }

        return null;
    }
}
