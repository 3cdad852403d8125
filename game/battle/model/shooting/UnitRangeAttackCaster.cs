/*
 * Connects a unit's shooting logic to its bullets and their hits. Init must come first: it
 * subscribes to the logic and creates the simulator. Each OnShoot then draws the directions and
 * adds one bullet for each, FixedStep moves them, and hits come back through OnHit, where the
 * server deals damage and then adds effects. Destruction undoes the subscriptions.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Turns a unit's shots into bullets, on every side; only the server's bullets do damage. It keeps the weapon that the
/// unit had when this was created.
/// </summary>
public sealed class UnitRangeAttackCaster : SceneComponent
{
    private readonly List<Vector3> _directions = [];
    private readonly HashSet<UnitEffectConfig> _effects = [];
    private UnitNetwork _unit = null!;
    private IRangeWeapon? _rangeWeapon;
    private IShootingLogic? _shootingLogic;
    private IDamageService _damageService = null!;
    private UnitEffectStateFactory? _serverEffectStateFactory;
    private BulletsSimulator? _bulletsSimulator;

    /// <summary>A bullet has hit a wall.</summary>
    public event Action<RayHit>? OnWall;

    /// <summary>The directions of the last shot's bullets, for the effects: drawing them again would give others.</summary>
    public IReadOnlyList<Vector3> LastDirections => _directions;

    /// <param name="effectStateFactory">Null on a client.</param>
    public void Init(
        UnitNetwork unit, IDamageService damageService, AimTargetFinder aimTargetFinder, BulletProcessors? bulletProcessors,
        UnitEffectStateFactory? effectStateFactory)
    {
        _unit = unit;
        _rangeWeapon = unit.RangeWeapon;
        _damageService = damageService;
        _serverEffectStateFactory = effectStateFactory;
        // Kept in a field so that WhenDestroyed unsubscribes from the same object.
        _shootingLogic = unit.ShootingLogic;
        _shootingLogic.OnShoot += Shoot;
        _shootingLogic.OnBeginAttack += unit.UnitNetworkState.SingleAttack;
        _bulletsSimulator = new(unit, aimTargetFinder, bulletProcessors, OnHit, OnWallHit);
    }

    public void Shoot()
    {
        var state = _unit.UnitNetworkState;
        if (!_unit.Exists() || _rangeWeapon is null || state.Random is not { } random)
            return;
        _directions.Clear();
        // Stored before use, since the sequence draws random numbers as it is enumerated; the
        // bullets and LastDirections thus share one draw.
        _directions.AddRange(ShootingHelper.TakeBulletDirections(_unit.UnitNetworkInput.AimDirection, _rangeWeapon, random));
        foreach (var direction in _directions)
            _bulletsSimulator!.Shoot(direction);
        // One round for each shot, whatever the number of bullets: a shot of 5 bullets takes 1.
        if (_unit.IsServer && _rangeWeapon.UsePatrons && !_unit.UnitNetworkEffects.Params.InfiniteAmmo)
            state.PatronsCount--;
    }

    protected override void FixedStep() => _bulletsSimulator?.Update(World.Clock.FixedStep);

    protected override void WhenDestroyed()
    {
        // Init has not run, so there is nothing to unsubscribe from.
        if (_shootingLogic is null)
            return;
        _shootingLogic.OnShoot -= Shoot;
        _shootingLogic.OnBeginAttack -= _unit.UnitNetworkState.SingleAttack;
    }

    private void OnHit(AttackCastResult hit, IReadOnlyList<UnitEffectConfig> unitEffectConfigs)
    {
        // Damage uses the weapon that the unit holds at the moment of the hit, not the one kept by
        // Init; without one, the hit does nothing.
        if (hit.Target.IsNullDestroyedOrDead() || !_unit.Exists() || !_unit.IsServer || _unit.RangeWeapon is not { } weapon)
            return;
        _damageService.TakeDamage(weapon, _unit, hit.Target, hit.HitPoint);
        if (_serverEffectStateFactory is not { } factory)
            return;
        var own = _unit.UnitNetworkEffects.Params.BulletHitEffects;
        if (unitEffectConfigs.Count == 0 && own is null)
            return;
        _effects.Clear();
        foreach (var config in unitEffectConfigs.Concat(own ?? []))
        {
            // The set lets each config through once for a hit: one that both the bullet and the
            // unit's parameters carry is added a single time. It is cleared for every hit, so the
            // next target can receive the same effects.
            if (_effects.Add(config) && hit.Target.CanReceiveUnitEffect(config))
                hit.Target.ServerAddUnitEffect(factory.Create(config, _unit.Identity));
        }
    }

    private void OnWallHit(RayHit hit) => OnWall?.Invoke(hit);
}
