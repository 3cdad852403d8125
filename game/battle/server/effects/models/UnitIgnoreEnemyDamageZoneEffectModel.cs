/*
 * Counts the unit's shots from Start to Dispose, and counts as interrupted once they reach the
 * limit.
 */
namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Lasts for as many magazines as its config says.</summary>
public sealed class UnitIgnoreEnemyDamageZoneEffectModel(UnitEffectState state, UnitNetwork unit) : UnitEffectModel(state)
{
    private readonly IShootingLogic _shootingLogic = unit.ShootingLogic;
    /// <summary>
    /// A config value of 2 and a magazine of 30 give 60 shots. A missing value or ranged weapon
    /// counts as 1.
    /// </summary>
    private readonly float _shootCountLimit = (state.Config?.Value ?? 1) * (unit.RangeWeapon?.PatronsCount ?? 1);
    private int _shootCount;

    public override bool IsEffectInterrupted => _shootCountLimit <= _shootCount;

    public override void Start() => _shootingLogic.OnShoot += OnShoot;

    public override void Dispose()
    {
        _shootingLogic.OnShoot -= OnShoot;
        base.Dispose();
    }

    private void OnShoot() => _shootCount++;
}
