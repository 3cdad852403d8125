namespace Vortane.Core;

/// <summary>Lets a unit collect the capsules that it walks into. Switching it switches its object.</summary>
public sealed class UnitCollectEnergyCapsule : SceneComponent, IEnabling
{
    public bool IsEnabled => SceneObject.ActiveInScene;

    public void Enable() => SceneObject.Active = true;

    public void Disable() => SceneObject.Active = false;
}
