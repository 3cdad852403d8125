/*
 * Writes the text, the colour or both before it starts the inherited animation, so that these are
 * in place when it begins. The overload with just a colour leaves the text alone, and the separate
 * sign is optional.
 */
using System.Globalization;

namespace Vortane.Core.Battle.Client.FX;

/// <summary>The number by which a value of a unit has grown.</summary>
public sealed class UiVfxStatItem : AnimationFx
{
    [Authored] private Text? _sign;
    [Authored] private Text _value = null!;

    public void Play(int count)
    {
        _value.Content = count.ToString(CultureInfo.InvariantCulture);
        Play();
    }

    public void Play(int count, Color color)
    {
        SetColor(color);
        Play(count);
    }

    public void Play(Color color)
    {
        SetColor(color);
        Play();
    }

    private void SetColor(Color color)
    {
        _value.Color = color;
        if (_sign is { } sign)
            sign.Color = color;
    }
}
