using System.Globalization;

namespace Vortane.Core.Battle.UI;

/// <summary>A number whose digits all have the same width, so that it doesn't jitter while it changes.</summary>
public sealed class FloatValueText : Component
{
    private const float MinSymbolSize = 0.1f;
    private const float SymbolSizeByFontSizeCoeff = 0.6f;

    /// <summary>Uses the format and the separator below.</summary>
    [Authored] public bool UseCustomFormat;

    [Authored] public string FloatFormat = "";
    [Authored] public string DecimalSeparator = ".";

    [Authored, Fill(From.Own)] private Text _text = null!;

    /// <summary>The distance between two digits; below 0.1 it depends on the font size.</summary>
    [Authored] private float _monoSymbolsSize = 14;

    private readonly NumberFormatInfo _nfi = new();
    private float _value;

    public float Value
    {
        get => _value;
        set => SetValue(value);
    }

    public void SetValue(float value)
    {
        _value = value;
        var size = _monoSymbolsSize < MinSymbolSize ? _text.Size * SymbolSizeByFontSizeCoeff : _monoSymbolsSize;
        _text.Content = string.Create(CultureInfo.InvariantCulture, $"<mspace={size}>{FloatToString(value)}</mspace>");
    }

    private string FloatToString(float value)
    {
        if (!UseCustomFormat)
            return value.ToString(CultureInfo.InvariantCulture);
        _nfi.NumberDecimalSeparator = DecimalSeparator;
        return value.ToString(FloatFormat, _nfi);
    }
}
