/*
 * Gives a melee weapon the values of the unit that holds it. The five numbers here are looked up
 * in the unit property repository on each read, so a changed property shows at the next read, and
 * none of them consults the wrapped weapon, which may be null.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class MeleeWeaponOverride(IReadOnlyUnitPropertyValueRepository valueRepository, IMeleeWeapon? weapon = null)
    : BaseWeaponOverride<IMeleeWeapon>(valueRepository, weapon), IMeleeWeapon
{
    public override float Damage => ValueRepository.GetValue(UnitProperty.MeleeDamage);
    public override float ShootTime => ValueRepository.GetValue(UnitProperty.MeleeAttackTime);
    public override float Cooldown => ValueRepository.GetValue(UnitProperty.MeleeAttackCooldown);
    public override float CriticalDamageChance => ValueRepository.GetValue(UnitProperty.MeleeCriticalChance);
    public override float CriticalDamageMultiplier => ValueRepository.GetValue(UnitProperty.MeleeCriticalDamageMult);
}
