namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The geometry of attacks, shared by bullets, aiming, blows and the AI. Angles are in degrees.</summary>
public static class ShootingHelper
{
    public const float MaxShootAngle = 90;

    /// <summary>
    /// One direction for each bullet of a shot, drawn while the sequence is enumerated: each enumeration draws again.
    /// The first of several bullets flies exactly where the unit aims.
    /// </summary>
    public static IEnumerable<Vector3> TakeBulletDirections(Vector3 aimDirection, IRangeWeapon rangeWeapon, UnitRandom random)
    {
        for (var i = 0; i < rangeWeapon.BulletsPerShoot; i++)
            yield return i == 0 && rangeWeapon.BulletsPerShoot >= 2 ? aimDirection : random.RandomizeBulletDirection(aimDirection, rangeWeapon.ScatterAngle);
    }

    public static bool IsAimDirectionLookForward(Vector3 shooterForward, Vector3 aimDirection) =>
        Angles.Between(shooterForward, aimDirection) <= MaxShootAngle;

    /// <summary>
    /// The apex of an attack's sector: so far behind the muzzle that the sector is as wide as the weapon there.
    /// </summary>
    public static Vector3 GetShootingProjectionStartPoint(IWeapon? weapon, Vector3 shootPoint, Vector3 shooterForward) =>
        weapon is null ? Vector3.Zero : shootPoint - shooterForward * (weapon.AttackOriginHalfSize / MathF.Tan(weapon.AttackAngle * MathF.PI / 180));

    public static Vector3 GetShootingProjectionStartPoint(IShooter shooter) =>
        GetShootingProjectionStartPoint(shooter.RangeWeapon, shooter.ShootPoint, shooter.ForwardAxis);

    /// <summary>Seen from above.</summary>
    public static bool CanAttackXZ(Vector3 shooterForward, float attackAngle, Vector3 vectorFromProjectionStartToUnit) =>
        Angles.Between(shooterForward.CutY(), vectorFromProjectionStartToUnit.CutY()) <= attackAngle;

    public static bool CanShootXZ(IShooter shooter, Vector3 vectorFromProjectionStartToUnit) =>
        shooter.RangeWeapon is { } weapon && CanAttackXZ(shooter.ForwardAxis, weapon.AttackAngle, vectorFromProjectionStartToUnit);

    /// <param name="yRotation">Where the unit wants to look; it may still be turning.</param>
    public static bool IsShooterLookToFocusPoint(IShooter shooter, float yRotation, Vector3 focusPoint)
    {
        if (shooter.RangeWeapon is not { } weapon)
            return false;
        var forward = Vector3.UnitZ.RotateY(yRotation);
        var start = GetShootingProjectionStartPoint(weapon, shooter.ShootPoint, forward);
        return CanAttackXZ(forward, weapon.AttackAngle, focusPoint - start) && IsAimDirectionLookForward(forward, focusPoint - shooter.ShootPoint);
    }

    public static bool CheckMeleeAttackAngle(UnitNetwork? shooter, IAimTarget? target)
    {
        if (!shooter.Exists() || !target.Exists() || shooter.MeleeWeapon is not { } weapon)
            return false;
        var start = GetShootingProjectionStartPoint(weapon, shooter.ShootPoint, shooter.ForwardAxis);
        return CanAttackXZ(shooter.ForwardAxis, weapon.AttackAngle, target.FocusPoint - start);
    }

    public static bool IsFriendly(IShooter shooter, IAimTarget target) => shooter.UnitType == target.UnitType;

    public static bool IsShooterInsideTarget(IShooter shooter, IAimTarget target) =>
        shooter.SceneObject is { } from && target.SceneObject is { } to
        && Vector3.DistanceSquared(from.Transform.Position, to.Transform.Position) <= target.BodyRadius * target.BodyRadius;
}
