namespace Engine;

/// <summary>
/// Lets the canvas beside it take pointers. Switched off on a root canvas, it stops all canvases below as well;
/// a press under way still gets its end.
/// </summary>
public sealed class PointerCatcher : SceneComponent;
