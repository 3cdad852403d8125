namespace Vortane.Core;

public sealed class ImpactConfig : ScriptableConfig;

/// <summary>No unit has an ability that could be running.</summary>
public sealed class ImpactState : SceneComponent
{
    public void Reset() { }
}

/// <summary>Holds energy that there is no use for.</summary>
public sealed class UnitNetworkState : SceneComponent
{
    public float Energy { get; set; }
    public float MaxEnergy => 100;
}
