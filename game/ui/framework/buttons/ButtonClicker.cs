namespace Vortane.Core.Components.UI;

/// <summary>Presses an on-screen control when an event calls it.</summary>
public sealed class ButtonClicker : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private OnScreenControl _button = null!;

    [Callable]
    public void Click()
    {
        _button.Write(true);
        _button.Write(false);
    }
}
