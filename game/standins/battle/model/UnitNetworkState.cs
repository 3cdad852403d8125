namespace Vortane.Core;

/// <summary>Holds energy that there is no use for.</summary>
public sealed class UnitNetworkState : SceneComponent
{
    public float Energy { get; set; }
    public float MaxEnergy => 100;
}
