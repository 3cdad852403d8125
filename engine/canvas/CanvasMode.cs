namespace Engine;

public enum CanvasMode
{
    /// <summary>Covers the screen, above all cameras.</summary>
    Screen,

    /// <summary>Stands in the scene at its object's place and scale: bars, names and timers. Takes no pointers.</summary>
    World,
}
