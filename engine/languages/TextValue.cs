using System.Text;

namespace Engine;

/// <summary>What goes into the place {NAME} of a text, as it is, tags included.</summary>
/// <param name="Translates">The value may be a term itself.</param>
public readonly record struct TextValue(string Name, string Value, bool Translates = false)
{
    public static implicit operator TextValue((string Name, string Value) pair) => new(pair.Name, pair.Value);

    /// <summary>Fills the places of a text in one go: what went in is not searched again. A place without a value stays.</summary>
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
