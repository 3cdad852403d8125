namespace Engine;

/// <summary>
/// Lets the canvas on the same object receive pointers. If it is switched off on a root canvas, the canvases below
/// receive none either, but a press that has already begun is still completed.
/// </summary>
public sealed class PointerCatcher : SceneComponent;
