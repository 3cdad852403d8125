namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>Writes down the numbers of a weapon and what its rarity and level add.</summary>
/// <param name="properties">Which of its numbers count for which property.</param>
public sealed class UnitPropertiesWeaponModifier<TWeapon>(
    IUnitPropertyModificationRepository modifications, BaseWeaponOverride<TWeapon> weaponOverride, (UnitProperty Property, Func<TWeapon, float> Value)[] properties)
    where TWeapon : class, IWeapon
{
    /// <summary>None takes the weapon away.</summary>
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
