using System.Globalization;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Text of a plain entry, built only if the log keeps it: <c>log.Info($"{unit} hit {target}")</c> costs a
/// comparison when plain entries are filtered out. What stands between the braces is not even evaluated then.
/// </summary>
[InterpolatedStringHandler]
public ref struct LogText
{
    private DefaultInterpolatedStringHandler _text;

    public LogText(int literals, int values, ILogFilter log, out bool kept)
    {
        IsKept = kept = log.Keeps(LogType.Plain);
        if (kept)
            _text = new DefaultInterpolatedStringHandler(literals, values, CultureInfo.InvariantCulture);
    }

    public bool IsKept { get; }

    public void AppendLiteral(string text) => _text.AppendLiteral(text);

    public void AppendFormatted<T>(T value) => _text.AppendFormatted(value);

    public void AppendFormatted<T>(T value, string? format) => _text.AppendFormatted(value, format);

    public void AppendFormatted<T>(T value, int alignment, string? format = null) =>
        _text.AppendFormatted(value, alignment, format);

    public void AppendFormatted(ReadOnlySpan<char> value) => _text.AppendFormatted(value);

    /// <summary>The caller clears it after use.</summary>
    public ReadOnlySpan<char> Text => _text.Text;

    public void Clear() => _text.Clear();
}
