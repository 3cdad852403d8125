namespace Vortane.Core;

/// <summary>Switches its object off in the game: it only helps in the editor.</summary>
public sealed class EditorOnlyObjectComponent : SceneComponent
{
    protected override void WhenEnabled()
    {
        if (!World.Device.IsEditor)
            SceneObject.Active = false;
    }
}
