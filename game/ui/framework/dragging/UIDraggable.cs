/*
 * Forwards the start, steps and end of a drag as events. Each carries this component, so one
 * listener can serve several draggables and decide how they move.
 */
namespace Vortane.Core.UI;

/// <summary>Reports how it is dragged, but does not move itself.</summary>
public sealed class UIDraggable : SceneComponent, IDragStart, IDrag, IDragEnd
{
    [Authored] private SceneEvent<UIDraggable, PointerEvent> _beginDrag = new();
    [Authored] private SceneEvent<UIDraggable, PointerEvent> _drag = new();
    [Authored] private SceneEvent<UIDraggable, PointerEvent> _endDrag = new();

    public SceneEvent<UIDraggable, PointerEvent> BeginDrag => _beginDrag;
    public SceneEvent<UIDraggable, PointerEvent> Drag => _drag;
    public SceneEvent<UIDraggable, PointerEvent> EndDrag => _endDrag;

    public bool IsDragging { get; private set; }

    void IDragStart.DragStart(PointerEvent? pointer)
    {
        // Set before the event, so that listeners to the start already see IsDragging as true.
        IsDragging = true;
        _beginDrag.Invoke(this, pointer!);
    }

    void IDrag.Drag(PointerEvent? pointer) => _drag.Invoke(this, pointer!);

    void IDragEnd.DragEnd(PointerEvent? pointer)
    {
        // Cleared before the event, so that listeners to the end already see it as false.
        IsDragging = false;
        _endDrag.Invoke(this, pointer!);
    }
}
