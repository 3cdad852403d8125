namespace Vortane.Core.UI.Screens;

/// <summary>Leads back to the screen below.</summary>
public sealed class UIShowPreviousButton : SceneComponent, IClick
{
    private IUIService _ui = null!;

    [Inject]
    public void ComponentConstructor(IUIService ui) => _ui = ui;

    public void Click(PointerEvent? pointer) => _ui.ShowPrevious();
}
