namespace Engine;

/// <summary>
/// The state of a finger or the mouse. It is the same object from press to release and changes with every movement, so
/// copy values that are needed later.
/// </summary>
public sealed class PointerEvent(int id)
{
    /// <summary>The number of the finger. 0 is also the left button of the mouse.</summary>
    public int Id { get; } = id;

    /// <summary>In pixels, from the lower left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>The movement since the last event of this finger that the object received.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>
    /// The camera that shows the pressed object. It is always null, because screen canvases are drawn without a camera.
    /// </summary>
    public Camera? PressCamera => null;
}
