/*
 * Holds a unit's bullets and flies each one along a straight line until its distance is used up,
 * it meets a wall or it hits a target without piercing. Shoot adds a bullet and Update advances
 * them all by one time step; hits and walls are reported through the two callbacks during the
 * cast.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Moves the bullets of one unit, with one ray for each step.</summary>
public sealed class BulletsSimulator(
    UnitNetwork unit,
    AimTargetFinder aimTargetFinder,
    BulletProcessors? bulletProcessors,
    Action<AttackCastResult, IReadOnlyList<UnitEffectConfig>> onHit,
    Action<RayHit> onWall)
{
    private readonly List<BulletData> _bullets = [];
    private readonly IRangeWeapon? _rangeWeapon = unit.RangeWeapon;

    /// <summary>The bullet whose step is being cast.</summary>
    private BulletData _flying = null!;

    private Action<AttackCastResult>? _onFlyingHit;

    public void Shoot(Vector3 direction) => CreateBullet(unit.ShootPoint, direction.Normalized(), unit.RangeWeapon?.MaxCastDistance ?? 0);

    public void CreateBullet(Vector3 origin, Vector3 direction, float distance) =>
        _bullets.Add(new BulletData { Position = origin, Direction = direction, Distance = distance, RangeWeapon = _rangeWeapon });

    public void Update(float deltaTime)
    {
        // A unit that a bullet kills may fire a last shot: that one moves from the next step on.
        var count = _bullets.Count;
        // Bullets that fly on are moved to the front, in order. With 5 bullets of which 2 end,
        // left becomes 3 and two entries are removed from index 3; a bullet added meanwhile at
        // index 5 slides down to 3.
        var left = 0;
        for (var i = 0; i < count; i++)
        {
            var bullet = _bullets[i];
            if (bullet.RangeWeapon is null || !Move(bullet, bullet.RangeWeapon.BulletSpeed * deltaTime))
                _bullets[left++] = bullet;
        }

        _bullets.RemoveRange(left, count - left);
    }

    /// <summary>True when the bullet has reached its end.</summary>
    private bool Move(BulletData bullet, float step)
    {
        // Cut to the remaining distance, so the last step brings it to exactly 0: with 0.5 left, a
        // step of 0.6 becomes 0.5. Processors run afterwards and may change the step again.
        step = Math.Min(step, bullet.Distance);
        var (origin, direction) = (bullet.Position, bullet.Direction);
        bulletProcessors?.Process(bullet, unit, ref step);
        // Must be set before the cast, because OnFlyingHit reads this bullet's effects from it.
        _flying = bullet;
        var result = aimTargetFinder.TryShootRaycast(unit, origin, direction, step, _onFlyingHit ??= OnFlyingHit, onWall);
        bullet.Distance -= step;
        bullet.Position += direction * step;
        return NeedStopBulletByDist(bullet) || NeedStopBulletByWall(result) || NeedStopBulletByHit(result);
    }

    private void OnFlyingHit(AttackCastResult hit) => onHit(hit, _flying.Effects);

    private static bool NeedStopBulletByDist(BulletData bullet) => bullet.Distance <= 0;

    private static bool NeedStopBulletByWall(RaycastHitResult result) => (result & RaycastHitResult.Wall) != 0;

    private bool NeedStopBulletByHit(RaycastHitResult result) => (result & RaycastHitResult.Hit) != 0 && !unit.PiercingBullets;
}
