namespace Engine;

// What a component implements to hear of pointers. Code may call these too, with the event that it got or with none.

/// <summary>Pressed on its object or on something below that does not handle it.</summary>
public interface IPointerDown
{
    void PointerDown(PointerEvent? pointer);
}

/// <summary>Released, or taken over by a drag of something above.</summary>
public interface IPointerUp
{
    void PointerUp(PointerEvent? pointer);
}

/// <summary>Pressed and released over its object.</summary>
public interface IClick
{
    void Click(PointerEvent? pointer);
}

/// <summary>The mouse has come over its object, or over something below that does not handle it, or has left it.</summary>
public interface IHover
{
    void Hover(bool isOver);
}

public interface IDragStart
{
    void DragStart(PointerEvent? pointer);
}

/// <summary>Moved while pressed, wherever the finger is by now.</summary>
public interface IDrag
{
    void Drag(PointerEvent? pointer);
}

public interface IDragEnd
{
    void DragEnd(PointerEvent? pointer);
}

/// <summary>The wheel turned over its object; the event's delta is the way, in pixels.</summary>
public interface IScroll
{
    void Scroll(PointerEvent? pointer);
}
