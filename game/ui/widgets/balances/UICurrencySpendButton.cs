namespace Vortane.Core.UI;

/// <summary>A button that says what pressing it costs.</summary>
public sealed class UICurrencySpendButton : SceneComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private UICounterLabel _currencyCounter = null!;
    [Authored] private UIButton _button = null!;

    public UIButton Button => _button;
    public UICounterLabel CurrencyCounter => _currencyCounter;

    public Sprite? Sprite
    {
        get => _icon.Sprite;
        set => _icon.Sprite = value;
    }
}
