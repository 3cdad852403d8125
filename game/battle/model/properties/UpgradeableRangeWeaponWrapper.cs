/*
 * Adds to the common weapon wrapper the members that only range weapons have, so that the wrapper
 * can stand in for the weapon wherever an IRangeWeapon is expected.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <inheritdoc/>
public sealed class UpgradeableRangeWeaponWrapper(
    IRangeWeapon weapon, IReadOnlyList<EquipmentRarityPropertiesConfig> rarityProperties, EntityRarity rarity, int level)
    : UpgradeableWeaponWrapper<IRangeWeapon>(weapon, rarityProperties, rarity, level), IRangeWeapon
{
    /// <summary>
    /// Each getter asks the wrapped weapon on every read and returns its answer unchanged, without
    /// regard to rarity or level.
    /// </summary>
    public RangeWeaponConfig? Config => Weapon.Config;
    public string AttackAnimation => Weapon.AttackAnimation;
    public AssetRef<WeaponView>? ViewTemplateRef => Weapon.ViewTemplateRef;
    public int PatronsCount => Weapon.PatronsCount;
    public int BulletsPerShoot => Weapon.BulletsPerShoot;
    public float ScatterAngle => Weapon.ScatterAngle;
    public float BulletSpeed => Weapon.BulletSpeed;
    public float ReloadSeconds => Weapon.ReloadSeconds;
    public float InReloadMoveSpeedMultiplier => Weapon.InReloadMoveSpeedMultiplier;
    public bool UsePatrons => Weapon.UsePatrons;
}
