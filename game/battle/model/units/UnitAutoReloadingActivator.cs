namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// On the server: reloads for a player when the magazine is empty. If the player's machine asked for it, the reload would
/// begin a round trip later.
/// </summary>
public sealed class UnitAutoReloadingActivator : SceneComponent
{
    private UnitNetwork _unit = null!;

    /// <summary>Not needed while shots cost no ammunition. The AI decides for itself.</summary>
    public bool NeedsReload =>
        _unit.Exists() && !_unit.ControlledByAI && _unit.RangeWeapon is { UsePatrons: true } && _unit.UnitNetworkState.PatronsCount < 1
        && !_unit.UnitNetworkEffects.Params.InfiniteAmmo;

    public void Init(UnitNetwork unit) => _unit = unit;

    protected override void FixedStep()
    {
        if (NeedsReload)
            _unit.UnitNetworkInput.ExecuteReloading();
    }
}
