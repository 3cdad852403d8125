namespace Vortane.Core.Systems.Input.UI;

/// <summary>Reports how a finger moves over it.</summary>
public interface IDragArea
{
    /// <summary>The way since the last event, in inches.</summary>
    SceneEvent<Vector2> PointerDragEvent { get; }

    SceneEvent PointerDownEvent { get; }
    SceneEvent PointerUpEvent { get; }
}
