using Engine;

namespace Corestone.Runtime;

/// <summary>
/// Converts positions in the world and on the screen to positions on a canvas, in its own units from its centre.
/// </summary>
public static class CanvasUtils
{
    /// <param name="viewportPosition">0 to 1 from the lower left; z is ignored.</param>
    public static Vector3 ViewportToCanvasPosition(this Canvas canvas, Vector3 viewportPosition)
    {
        var size = ((UiRect)canvas.Transform).Size;
        return new Vector3((viewportPosition.X - 0.5f) * size.X, (viewportPosition.Y - 0.5f) * size.Y, 0);
    }

    public static Vector3 WorldToCanvasPosition(this Canvas canvas, Camera camera, Vector3 worldPosition) =>
        canvas.ViewportToCanvasPosition(camera.ToViewport(worldPosition));

    /// <param name="screenPosition">In pixels from the lower left.</param>
    public static Vector3 ScreenToCanvasPosition(this Canvas canvas, Vector3 screenPosition)
    {
        var screen = canvas.World.Canvases.ScreenSize;
        return canvas.ViewportToCanvasPosition(new Vector3(screenPosition.X / screen.X, screenPosition.Y / screen.Y, 0));
    }
}
