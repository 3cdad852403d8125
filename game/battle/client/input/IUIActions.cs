/*
 * Receives the events of the menu actions from UIActions; each method is called in all three
 * phases, so context.Phase tells a start from a cancel.
 */
namespace Vortane.Core.Systems.Input;

/// <summary>Gets every event of the menus' controls.</summary>
public interface IUIActions
{
    void OnNavigate(ActionContext context);
    void OnSubmit(ActionContext context);
    void OnCancel(ActionContext context);
    void OnPoint(ActionContext context);
    void OnClick(ActionContext context);
    void OnScrollWheel(ActionContext context);
    void OnMiddleClick(ActionContext context);
    void OnRightClick(ActionContext context);
}
