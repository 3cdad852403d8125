namespace Vortane.Core.Systems.Input.UI;

/// <summary>Hides its object where nobody can touch the screen.</summary>
public sealed class OnlyForTouchscreenObject : SceneComponent
{
    /// <summary>It is shown without touch too.</summary>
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
