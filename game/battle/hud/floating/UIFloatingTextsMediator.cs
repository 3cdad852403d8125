/*
 * Converts world positions to local positions in its own rectangle, by way of the camera's screen
 * coordinates. The random variant builds on the plain one.
 */
namespace Vortane.Core.UI.Hud;

/// <inheritdoc cref="IFloatingTextsMediator"/>
public sealed class UIFloatingTextsMediator : SceneComponent, IFloatingTextsMediator
{
    [Authored, Fill(From.Own)] private CameraProvider _cameraProvider = null!;
    [Authored, Fill(From.Own)] private Transform _transform = null!;
    [Authored, Fill(From.Own)] private UiRect _area = null!;
    [Authored] private Vector3 _maxRandomOffset;

    public Transform Container => _transform;

    public Camera? Camera => _cameraProvider.Camera;

    public Vector3 GetScreenPosition(Vector3 targetPosition)
    {
        // Without a camera the result is the local origin, so callers needn't check for one.
        if (Camera is not { } camera)
            return Vector3.Zero;
        var screen = camera.ToScreen(targetPosition);
        return new Vector3(_area.ToLocal(new Vector2(screen.X, screen.Y)), 0);
    }

    public Vector3 GetScreenPositionWithRandomOffset(Vector3 targetPosition)
    {
        var (random, most) = (World.Sparks, _maxRandomOffset);
        // Each axis is drawn separately, so a maximum of 30 gives -30 to 30. The offset is added
        // after the conversion and therefore doesn't shrink with distance from the camera.
        var offset = new Vector3(random.Range(-most.X, most.X), random.Range(-most.Y, most.Y), random.Range(-most.Z, most.Z));
        return GetScreenPosition(targetPosition) + offset;
    }
}
