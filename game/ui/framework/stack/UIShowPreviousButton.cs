/*
 * Calls ShowPrevious on a click, and offers its button to UIEscapeKey.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>Leads back to the screen below.</summary>
public sealed class UIShowPreviousButton : SceneComponent, IClick, IWayOut
{
    private IUIService _ui = null!;

    public IEnumerable<Button> Buttons => Get<Button>() is { } own ? [own] : [];

    [Inject]
    public void ComponentConstructor(IUIService ui) => _ui = ui;

    /// <summary>
    /// UIEscapeKey passes null, so don't rely on the pointer.
    /// </summary>
    public void Click(PointerEvent? pointer) => _ui.ShowPrevious();
}
