namespace Vortane.Core.UI.Screens;

/// <summary>Any of the buttons closes the window.</summary>
public sealed class UICloseModalByButton : SceneComponent, IWayOut
{
    /// <summary>The one around it unless it is set.</summary>
    [Authored, Fill(From.Parents, inactive: true)] private UIModalWindow? _modal;
    [Authored] private Button?[] _buttons = [];

    public IEnumerable<Button> Buttons => _buttons.OfType<Button>().Where(button => button.Exists());

    protected override void WhenEnabled()
    {
        foreach (var button in Buttons)
            button.Clicked.Add(_modal!.Hide);
    }

    protected override void WhenDisabled()
    {
        foreach (var button in Buttons)
            button.Clicked.Remove(_modal!.Hide);
    }
}
