namespace Vortane.Core;

/// <summary>Its object helps in the editor and is not there in the game.</summary>
public sealed class EditorOnlyObjectComponent : SceneComponent
{
    protected override void WhenEnabled()
    {
        if (!World.Device.IsEditor)
            SceneObject.Active = false;
    }
}
