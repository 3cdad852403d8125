using Engine;

namespace Corestone.Runtime;

/// <summary>Sets the main camera as the camera of a canvas in the scene, once when it is created.</summary>
public sealed class CanvasCameraAutoAttacher : SceneComponent
{
    /// <summary>The one on the same object unless it is set.</summary>
    [Authored] private Canvas? _canvas;

    protected override void WhenCreated()
    {
        _canvas ??= Get<Canvas>() ?? throw new InvalidOperationException($"{this} needs a {nameof(Canvas)} on its object.");
        var known = World.Slot<Known>();
        known.Camera ??= new PeriodicCache<Camera?>(() => World.Cameras.Main, updatePeriodSec: 5);
        // The cache is empty in the first seconds, and its camera may have been destroyed with an earlier scene.
        _canvas.Camera = known.Camera.GetValue((float)World.Clock.Now).OrNull() ?? World.Cameras.Main;
    }

    private sealed class Known
    {
        public PeriodicCache<Camera?>? Camera;
    }
}
