namespace Vortane.Core.UI.Screens;

/// <summary>A click beside the window closes it.</summary>
public sealed class UICloseModalByClickHandler : SceneComponent, IClick
{
    [Authored] private UIModalWindow _modal = null!;

    public void Click(PointerEvent? pointer) => _modal.Hide();
}
