namespace Vortane.Core.Battle.Client;

/// <summary>Reloads for the player when the magazine is empty.</summary>
public sealed class UnitAutoReloadingActivator : SceneComponent
{
    private UnitNetwork? _unit;
    private IRangeWeapon? _rangeWeapon;

    public void Init(UnitNetwork unit) => (_unit, _rangeWeapon) = (unit, unit.RangeWeapon);

    protected override void FixedStep()
    {
        if (_rangeWeapon is { PatronsCount: > 0 } && _unit.Exists() && _unit.CanBeginReloading && _unit.UnitNetworkState.PatronsCount < 1)
            _unit.UnitNetworkInput.ExecuteReloading();
    }
}
