namespace Vortane.Core.UI.Screens;

/// <summary>Any of the buttons closes the window.</summary>
public sealed class UICloseModalByButton : SceneComponent
{
    /// <summary>The one around it unless it is set.</summary>
    [Authored, Fill(From.Parents, inactive: true)] private UIModalWindow? _modal;
    [Authored] private Button?[] _buttons = [];

    protected override void WhenEnabled()
    {
        foreach (var button in _buttons)
            button.OrNull()?.Clicked.Add(_modal!.Hide);
    }

    protected override void WhenDisabled()
    {
        foreach (var button in _buttons)
            button.OrNull()?.Clicked.Remove(_modal!.Hide);
    }
}
