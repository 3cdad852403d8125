namespace Vortane.Core;

/// <summary>Holds what an editor shows around a unit; it does not exist in the game.</summary>
public sealed class UnitToolComponent : SceneComponent
{
    [Authored] private ImpactAreaDrawer? _impactAreaDrawer;
    [Authored] private UnitNetworkState? _unitNetworkState;

    public ImpactAreaDrawer? ImpactAreaDrawer => _impactAreaDrawer;
    public UnitNetworkState? UnitNetworkState => _unitNetworkState;

    protected override void WhenEnabled() => SceneObject.Active = false;
}
