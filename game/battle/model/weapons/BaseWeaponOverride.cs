/*
 * Combines two sources into one IWeapon. Subclasses supply the five abstract values and can read
 * the unit's properties through ValueRepository, while the other members pass on those of
 * OriginalWeapon. Nothing is cached here, so replacing the weapon changes the next read. With no
 * weapon, the passed-on members fall back to zero, false or empty values.
 */
namespace Vortane.Core.Battle;

/// <summary>
/// A unit's weapon as it is at this moment: what upgrades, equipment and cards can change comes from the unit's
/// properties, the rest from the weapon itself. Without a weapon it hits nothing.
/// </summary>
public abstract class BaseWeaponOverride<TWeapon>(IReadOnlyUnitPropertyValueRepository valueRepository, TWeapon? weapon = null) : IWeapon
    where TWeapon : class, IWeapon
{
    /// <summary>
    /// May be replaced or set to null at any time; each member that uses it has a fallback for
    /// null.
    /// </summary>
    public TWeapon? OriginalWeapon { get; set; } = weapon;

    public abstract float Damage { get; }
    public abstract float ShootTime { get; }
    public abstract float Cooldown { get; }
    public abstract float CriticalDamageChance { get; }
    public abstract float CriticalDamageMultiplier { get; }

    public string Id => OriginalWeapon?.Id ?? "";
    public DamageType Type => OriginalWeapon?.Type ?? DamageType.Special;
    public string AnimationKey => OriginalWeapon?.AnimationKey ?? "";
    public bool SyncEveryShoot => OriginalWeapon?.SyncEveryShoot ?? false;
    public float InAttackMoveSpeedMultiplier => OriginalWeapon?.InAttackMoveSpeedMultiplier ?? 0;
    public float BreakShieldChance => OriginalWeapon?.BreakShieldChance ?? 0;
    public UnitEffectConfig[] UnitEffects => OriginalWeapon?.UnitEffects ?? [];
    public float MaxDistance => OriginalWeapon?.MaxDistance ?? 0;
    public float AttackAngle => OriginalWeapon?.AttackAngle ?? 0;
    public float AttackVerticalAngle => OriginalWeapon?.AttackVerticalAngle ?? 0;
    public float AttackOriginHalfSize => OriginalWeapon?.AttackOriginHalfSize ?? 0;
    public float FreezeBeforeShootDuration => OriginalWeapon?.FreezeBeforeShootDuration ?? 0;
    public IReadOnlyList<UnitActionDamageTrigger> UnitActionDamageTriggers => OriginalWeapon?.UnitActionDamageTriggers ?? [];
    public float MaxCastDistance => OriginalWeapon?.MaxCastDistance ?? 0;

    protected IReadOnlyUnitPropertyValueRepository ValueRepository { get; } = valueRepository;

    /// <summary>
    /// Damage of 40 at a distance with multiplier 0.5 gives 20. Without a weapon the multiplier is
    /// 0, which cancels whatever Damage the subclass reports.
    /// </summary>
    public float GetDamage(float distance) => Damage * GetDistanceMultiplier(distance);

    public float GetDistanceMultiplier(float distance) => OriginalWeapon?.GetDistanceMultiplier(distance) ?? 0;
}
