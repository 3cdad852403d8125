namespace Vortane.Core;

/// <summary>No unit has an ability that could be running.</summary>
public sealed class ImpactState : SceneComponent
{
    public void Reset() { }
}
