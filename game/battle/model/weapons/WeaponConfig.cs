/*
 * Holds the values that melee and ranged weapons share, and works out damage from distance.
 * Normalise has to accept the values before they are used, since the damage formula divides by
 * MaxDistance. Subclasses supply the damage type and may add checks of their own, as
 * RangeWeaponConfig does. In battle, the override classes read changed numbers from unit
 * properties instead.
 */
namespace Vortane.Core.Battle;

/// <summary>A weapon as it is owned, worn and upgraded between battles, and its values in battle before any changes.</summary>
public abstract class WeaponConfig : EquipmentItemConfig, IWeapon, INormalised
{
    /// <summary>
    /// Metres that MaxCastDistance adds to the reach: a weapon that reaches 20 m casts over 21 m.
    /// </summary>
    public const float ShootDistanceExpander = 1;
    public const float MaxAttackAngle = 180;
    public const float MaxAttackDistance = 50;
    public const float MaxAttackOriginHalfSize = 3;
    public const int MinRank = 1;

    /// <summary>Only for people who read the file, like the next one.</summary>
    [field: Authored] public int DamageRank { get; init; } = MinRank;

    [field: Authored] public int ReloadRank { get; init; } = MinRank;

    [field: Authored] public WeaponType WeaponType { get; init; }

    [field: Authored] public string AnimationKey { get; init; } = "";

    [field: Authored] public bool SyncEveryShoot { get; init; }

    [field: Authored] public float InAttackMoveSpeedMultiplier { get; init; } = 1;

    [field: Authored] public float CriticalDamageChance { get; init; }

    [field: Authored] public float CriticalDamageMultiplier { get; init; }

    [field: Authored] public float BreakShieldChance { get; init; }

    [field: Authored] public UnitEffectConfig[] UnitEffects { get; init; } = [];

    /// <summary>The damage factor over the distance, as a share of the weapon's reach from 0 to 1.</summary>
    [field: Authored] public Curve DamageByDistanceMultiplier { get; init; } = null!;

    /// <summary>Of one bullet or blow.</summary>
    [field: Authored] public float Damage { get; init; }

    [field: Authored] public float MaxDistance { get; init; }

    [field: Authored] public float AttackAngle { get; init; }

    [field: Authored] public float AttackVerticalAngle { get; init; } = 45;

    [field: Authored] public float AttackOriginHalfSize { get; init; } = 0.3f;

    [field: Authored] public float ShootTime { get; init; }

    [field: Authored] public float FreezeBeforeShootDuration { get; init; }

    [field: Authored] public float Cooldown { get; init; }

    [field: Authored] public IReadOnlyList<UnitActionDamageTrigger> UnitActionDamageTriggers { get; init; } = [];

    public float MaxCastDistance => MaxDistance + ShootDistanceExpander;

    public abstract DamageType DamageType { get; }

    /// <summary>
    /// Gives code that knows only IDamageSource the same value under the interface's name.
    /// </summary>
    DamageType IDamageSource.Type => DamageType;

    /// <summary>
    /// With a Damage of 10 and a curve that gives 0.5 at this distance, the result is 5.
    /// </summary>
    public float GetDamage(float distance) => Damage * GetDistanceMultiplier(distance);

    /// <summary>
    /// The curve is asked for a share of the reach, not for metres: 5 m of 20 m is 0.25. The
    /// distance is not clamped, so a target at 21 m, still within MaxCastDistance, asks for 1.05.
    /// The curve is null by default and has to be authored.
    /// </summary>
    public float GetDistanceMultiplier(float distance) => DamageByDistanceMultiplier.At(distance / MaxDistance);

    public override void Normalise(string address)
    {
        base.Normalise(address);
        // Zero is refused because GetDistanceMultiplier divides by this value.
        if (MaxDistance is <= 0 or > MaxAttackDistance)
            throw new InvalidOperationException($"reaches {MaxDistance} m; it has to be more than 0 and at most {MaxAttackDistance}.");
        if (AttackAngle is <= 0 or > MaxAttackAngle)
            throw new InvalidOperationException($"has an attack angle of {AttackAngle}°; it has to be more than 0 and at most {MaxAttackAngle}.");
        // Unlike the distance and the angle, 0 is allowed here.
        if (AttackOriginHalfSize is < 0 or > MaxAttackOriginHalfSize)
            throw new InvalidOperationException($"hits {AttackOriginHalfSize} m to each side of its shoot point; it has to be 0 to {MaxAttackOriginHalfSize}.");
        // Equal times pass: a cooldown of 0.5 s with a hit after 0.5 s is valid, 0.4 s is not. The
        // first test also refuses 0 when ShootTime is 0.
        if (Cooldown <= 0 || Cooldown < ShootTime)
            throw new InvalidOperationException($"has a cooldown of {Cooldown} s and hits after {ShootTime} s. The cooldown has to be more than 0 and not shorter than the time until the hit.");
    }
}
