/*
 * Forwards drag values from the area to the control while enabled, and writes zero at press and
 * release.
 */
namespace Vortane.Core.Systems.Input.UI;

/// <summary>Sends a finger's drag over an area to its control.</summary>
public sealed class OnScreenControlDragAreaAdapter : SceneComponent
{
    [Authored, Fill(From.Own | From.Children)] private DragArea _dragArea = null!;
    [Authored, Fill(From.Own | From.Children)] private OnScreenControlVector2 _control = null!;

    private readonly Subscriptions _subscriptions = new();

    protected override void WhenEnabled()
    {
        _subscriptions.Add(_dragArea.PointerDragEvent, _control.SendVector2);
        _subscriptions.Add(_dragArea.PointerDownEvent, Release);
        _subscriptions.Add(_dragArea.PointerUpEvent, Release);
    }

    /// <summary>
    /// WhenEnabled fills the same collection again after this.
    /// </summary>
    protected override void WhenDisabled() => _subscriptions.Dispose();

    /// <summary>
    /// Without this the control would keep the last drag value after the finger has gone.
    /// </summary>
    private void Release() => _control.SendVector2(Vector2.Zero);
}
