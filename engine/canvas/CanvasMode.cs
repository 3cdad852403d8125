namespace Engine;

public enum CanvasMode
{
    /// <summary>Covers the screen, above everything that cameras show.</summary>
    Screen,

    /// <summary>
    /// Is part of the scene, with the position and scale of its object, for bars, names and timers. It receives no
    /// pointers.
    /// </summary>
    World,
}
