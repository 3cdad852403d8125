namespace Vortane.Core;

/// <summary>Lets a unit collect the loot that is meant for it. Switching it switches its object.</summary>
public sealed class UnitCollectLoot : SceneComponent, IEnabling
{
    public bool IsEnabled => SceneObject.ActiveInScene;

    public void Enable() => SceneObject.Active = true;

    public void Disable() => SceneObject.Active = false;
}
