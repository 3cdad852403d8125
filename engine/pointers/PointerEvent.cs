namespace Engine;

/// <summary>
/// What a finger or the mouse does. It is the same object from the press to the release and changes with every
/// move; take out of it what has to be kept.
/// </summary>
public sealed class PointerEvent(int id)
{
    /// <summary>Which finger; 0 is the mouse's left button as well.</summary>
    public int Id { get; } = id;

    /// <summary>In pixels, from the lower left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Way since the last event of this finger that the object got.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>The camera through which the pressed object is seen: none, for screen canvases are drawn without one.</summary>
    public Camera? PressCamera => null;
}
