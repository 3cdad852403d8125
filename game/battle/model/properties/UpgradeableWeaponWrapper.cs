/*
 * Pairs a weapon with the rarity and level of one item, while still acting as a weapon itself. Its
 * weapon members forward to the wrapped weapon, and the upgrade data lies beside them for code
 * that calculates bonuses. Derived classes add the members of their own kind of weapon.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>A weapon with its present rarity and level.</summary>
public abstract class UpgradeableWeaponWrapper<TWeapon>(
    TWeapon weapon, IReadOnlyList<EquipmentRarityPropertiesConfig> rarityProperties, EntityRarity rarity, int level) : IWeapon, IUpgradeableEquipment
    where TWeapon : IWeapon
{
    public TWeapon Weapon { get; } = weapon;
    public EntityRarity Rarity { get; } = rarity;
    public int Level { get; } = level;
    /// <summary>
    /// The bonuses are not worked into the numbers below. UnitPropertiesWeaponModifier takes such a
    /// list, with a rarity and a level, and turns it into modifications.
    /// </summary>
    public IReadOnlyList<EquipmentRarityPropertiesConfig> RarityProperties { get; } = rarityProperties;

    /// <summary>
    /// A member added to IWeapon has to be forwarded here too, for both kinds of weapon.
    /// </summary>
    public string Id => Weapon.Id;
    public DamageType Type => Weapon.Type;
    public string AnimationKey => Weapon.AnimationKey;
    public bool SyncEveryShoot => Weapon.SyncEveryShoot;
    public float InAttackMoveSpeedMultiplier => Weapon.InAttackMoveSpeedMultiplier;
    public float CriticalDamageChance => Weapon.CriticalDamageChance;
    public float CriticalDamageMultiplier => Weapon.CriticalDamageMultiplier;
    public float BreakShieldChance => Weapon.BreakShieldChance;
    public UnitEffectConfig[] UnitEffects => Weapon.UnitEffects;
    public float MaxDistance => Weapon.MaxDistance;
    public float AttackAngle => Weapon.AttackAngle;
    public float AttackVerticalAngle => Weapon.AttackVerticalAngle;
    public float AttackOriginHalfSize => Weapon.AttackOriginHalfSize;
    public float ShootTime => Weapon.ShootTime;
    public float FreezeBeforeShootDuration => Weapon.FreezeBeforeShootDuration;
    public float Cooldown => Weapon.Cooldown;
    public IReadOnlyList<UnitActionDamageTrigger> UnitActionDamageTriggers => Weapon.UnitActionDamageTriggers;
    public float MaxCastDistance => Weapon.MaxCastDistance;

    /// <summary>
    /// The damage of the wrapped weapon alone: two items with the same weapon but different levels
    /// return the same number.
    /// </summary>
    public float GetDamage(float distance) => Weapon.GetDamage(distance);

    public float GetDistanceMultiplier(float distance) => Weapon.GetDistanceMultiplier(distance);
}
