namespace Engine;

// Implement these interfaces in components that react to pointers. Code can also call the methods, with the event that
// it has received or with null.

/// <summary>Called for a press on the object, or on an object below it that doesn't handle it.</summary>
public interface IPointerDown
{
    void PointerDown(PointerEvent? pointer);
}

/// <summary>Called when it is released, or when an object above begins to be dragged.</summary>
public interface IPointerUp
{
    void PointerUp(PointerEvent? pointer);
}

/// <summary>Called when it was pressed and released over the object.</summary>
public interface IClick
{
    void Click(PointerEvent? pointer);
}

/// <summary>Called when the mouse enters or leaves the object, or an object below it that doesn't handle this.</summary>
public interface IHover
{
    void Hover(bool isOver);
}

public interface IDragStart
{
    void DragStart(PointerEvent? pointer);
}

/// <summary>Called for movements while pressed, even if the finger is outside the object.</summary>
public interface IDrag
{
    void Drag(PointerEvent? pointer);
}

public interface IDragEnd
{
    void DragEnd(PointerEvent? pointer);
}

/// <summary>Called when the wheel is turned over the object. The content should move by the event's delta, in pixels.</summary>
public interface IScroll
{
    void Scroll(PointerEvent? pointer);
}
