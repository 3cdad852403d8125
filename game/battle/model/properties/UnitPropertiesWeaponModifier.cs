namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>Adds the numbers of a weapon and the modifications of its rarity and level.</summary>
/// <param name="properties">Which of its numbers belongs to which property.</param>
public sealed class UnitPropertiesWeaponModifier<TWeapon>(
    IUnitPropertyModificationRepository modifications, BaseWeaponOverride<TWeapon> weaponOverride, (UnitProperty Property, Func<TWeapon, float> Value)[] properties)
    where TWeapon : class, IWeapon
{
    /// <summary>Null removes the weapon.</summary>
    public void SetWeapon(TWeapon? weapon)
    {
        modifications.Clear();
        weaponOverride.OriginalWeapon = weapon;
    }

    public void SetWeapon(TWeapon weapon, EntityRarity rarity, int level, IReadOnlyList<EquipmentRarityPropertiesConfig> rarityProperties)
    {
        SetWeapon(weapon);
        foreach (var (property, value) in properties)
            modifications.Apply(new(UnitPropertyOp.Add, property, value(weapon)));
        EquipmentRarityPropertiesUtils.ApplyModifications(modifications, rarityProperties, rarity, level);
    }
}
