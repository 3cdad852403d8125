/*
 * Turns pointer callbacks into events, to which DragRotation and SwipeArea listen.
 */
namespace Vortane.Core.Systems.Input.UI;

/// <inheritdoc cref="IDragArea"/>
public sealed class DragArea : Component, IDragArea, IPointerDown, IPointerUp, IDrag
{
    [field: Authored] public SceneEvent<Vector2> PointerDragEvent { get; private set; } = new();

    [field: Authored] public SceneEvent PointerDownEvent { get; private set; } = new();

    [field: Authored] public SceneEvent PointerUpEvent { get; private set; } = new();

    void IPointerDown.PointerDown(PointerEvent? pointer) => PointerDownEvent.Invoke();

    void IPointerUp.PointerUp(PointerEvent? pointer) => PointerUpEvent.Invoke();

    void IDrag.Drag(PointerEvent? pointer)
    {
        // Dividing by the screen's density makes the distance independent of the device: 80 dots
        // at 400 per inch are 0.2 inches. Without a pointer there is no distance to report.
        if (pointer is not null)
            PointerDragEvent.Invoke(pointer.Delta / World.Device.DotsPerInch);
    }
}
