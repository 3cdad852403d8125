namespace Vortane.Core.UI.Screens;

/// <summary>A click beside the window closes it.</summary>
public sealed class UICloseModalByClickHandler : SceneComponent, IClick
{
    /// <summary>The one around it unless it is set.</summary>
    [Authored, Fill(From.Parents, inactive: true)] private UIModalWindow? _modal;

    public void Click(PointerEvent? pointer) => _modal!.Hide();
}
