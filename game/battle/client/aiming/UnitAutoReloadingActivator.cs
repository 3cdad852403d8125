namespace Vortane.Core.Battle.Client;

/// <summary>Reloads for the player when the magazine is empty.</summary>
public sealed class UnitAutoReloadingActivator : SceneComponent
{
    /// <summary>Seconds to wait for the server's answer before asking again.</summary>
    private const double Patience = 1;

    private UnitNetwork? _unit;
    private IRangeWeapon? _rangeWeapon;
    private double _asksAgainAt;

    public void Init(UnitNetwork unit) => (_unit, _rangeWeapon) = (unit, unit.RangeWeapon);

    protected override void FixedStep()
    {
        if (!NeedsReload())
        {
            _asksAgainAt = 0;
            return;
        }

        if (World.Clock.Now < _asksAgainAt)
            return;
        _asksAgainAt = World.Clock.Now + Patience;
        _unit.UnitNetworkInput.ExecuteReloading();
    }

    /// <summary>Not needed while shots cost no ammunition.</summary>
    [MemberNotNullWhen(true, nameof(_unit))]
    private bool NeedsReload() =>
        _rangeWeapon is { PatronsCount: > 0 } && _unit.Exists() && _unit.CanBeginReloading && _unit.UnitNetworkState.PatronsCount < 1
        && !_unit.UnitNetworkEffects.Params.InfiniteAmmo;
}
