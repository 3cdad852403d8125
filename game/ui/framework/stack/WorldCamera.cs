namespace Vortane.Core.UI;

/// <summary>A camera of the scene. When it is enabled, the interface is drawn over its picture.</summary>
public sealed class WorldCamera : SceneComponent
{
    [Authored] private Camera _camera = null!;

    protected override void WhenEnabled()
    {
        _camera.Overlays.Clear();
        if (UICamera.Camera is { } camera)
            _camera.Overlays.Add(camera);
    }
}
