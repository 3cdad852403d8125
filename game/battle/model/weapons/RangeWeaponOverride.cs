/*
 * Presents a ranged weapon in battle from two sources. Damage, timing, critical values, reload
 * time and magazine size are read from the unit property repository on each access, so a changed
 * property shows at the next read. The rest comes from the wrapped weapon; without one it is null,
 * an empty text, 0 or false.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class RangeWeaponOverride(IReadOnlyUnitPropertyValueRepository valueRepository, IRangeWeapon? weapon = null)
    : BaseWeaponOverride<IRangeWeapon>(valueRepository, weapon), IRangeWeapon
{
    public override float Damage => ValueRepository.GetValue(UnitProperty.RangeDamage);
    public override float ShootTime => ValueRepository.GetValue(UnitProperty.RangeAttackTime);
    public override float Cooldown => ValueRepository.GetValue(UnitProperty.RangeAttackCooldown);
    public override float CriticalDamageChance => ValueRepository.GetValue(UnitProperty.RangeCriticalChance);
    public override float CriticalDamageMultiplier => ValueRepository.GetValue(UnitProperty.RangeCriticalDamageMult);
    public float ReloadSeconds => ValueRepository.GetValue(UnitProperty.RangeReloadDuration);

    /// <summary>Halves are rounded to the even neighbour.</summary>
    public int PatronsCount => (int)MathF.Round(ValueRepository.GetValue(UnitProperty.RangePatronsCount), MidpointRounding.ToEven);

    public RangeWeaponConfig? Config => OriginalWeapon?.Config;
    public string AttackAnimation => OriginalWeapon?.AttackAnimation ?? "";
    public AssetRef<WeaponView>? ViewTemplateRef => OriginalWeapon?.ViewTemplateRef;
    /// <summary>
    /// Without a weapon this is 0, while a config that sets nothing has 1.
    /// </summary>
    public int BulletsPerShoot => OriginalWeapon?.BulletsPerShoot ?? 0;
    public float ScatterAngle => OriginalWeapon?.ScatterAngle ?? 0;
    public float BulletSpeed => OriginalWeapon?.BulletSpeed ?? 0;
    public float InReloadMoveSpeedMultiplier => OriginalWeapon?.InReloadMoveSpeedMultiplier ?? 0;
    /// <summary>
    /// Asks the original weapon and not the property: a config with 0 patrons stays without a
    /// magazine even if PatronsCount here gives 5.
    /// </summary>
    public bool UsePatrons => OriginalWeapon?.UsePatrons ?? false;
}
