/*
 * Fixes the damage type to Melee and takes the other values and the checks from WeaponConfig.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class MeleeWeaponConfig : WeaponConfig, IMeleeWeapon
{
    public override DamageType DamageType => DamageType.Melee;
}
