namespace Vortane.Core;

/// <summary>Carries what an editor shows around a unit; in the game it is not there.</summary>
public sealed class UnitToolComponent : SceneComponent
{
    [Authored] private ImpactAreaDrawer? _impactAreaDrawer;
    [Authored] private UnitNetworkState? _unitNetworkState;

    public ImpactAreaDrawer? ImpactAreaDrawer => _impactAreaDrawer;
    public UnitNetworkState? UnitNetworkState => _unitNetworkState;

    protected override void WhenEnabled() => SceneObject.Active = false;
}
