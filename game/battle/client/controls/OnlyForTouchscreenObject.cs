namespace Vortane.Core.Systems.Input.UI;

/// <summary>Hides its object on devices without a touchscreen.</summary>
public sealed class OnlyForTouchscreenObject : SceneComponent
{
    /// <summary>Shows it even without a touchscreen.</summary>
    [Authored] private bool _ignoreInEditor;

    private bool IsTouchSupported => _ignoreInEditor || World.Device.HasTouch;

    protected override void WhenCreated()
    {
        if (IsTouchSupported)
            SceneObject.Active = true;
    }

    protected override void WhenEnabled()
    {
        if (!IsTouchSupported)
            SceneObject.Active = false;
    }
}
