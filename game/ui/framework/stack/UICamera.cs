namespace Vortane.Core.UI;

/// <summary>The camera of the interface; the last one that was enabled counts.</summary>
public sealed class UICamera : SceneComponent
{
    [Authored] private Camera _camera = null!;

    public static Camera? Camera => World.Current.Slot<Slot>().Camera;

    protected override void WhenEnabled() => World.Slot<Slot>().Camera = _camera;

    private sealed class Slot
    {
        public Camera? Camera;
    }
}
