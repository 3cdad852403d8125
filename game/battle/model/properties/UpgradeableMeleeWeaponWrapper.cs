namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <inheritdoc/>
public sealed class UpgradeableMeleeWeaponWrapper(
    IMeleeWeapon weapon, IReadOnlyList<EquipmentRarityPropertiesConfig> rarityProperties, EntityRarity rarity, int level)
    : UpgradeableWeaponWrapper<IMeleeWeapon>(weapon, rarityProperties, rarity, level), IMeleeWeapon;
