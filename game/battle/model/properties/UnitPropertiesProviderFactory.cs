/*
 * Builds a UnitPropertiesProvider for one unit from its level and items. The first two overloads
 * only choose the source of the modifications, a new empty repository or the networked one, and
 * end in the last overload. That one creates the provider, sets the level and sorts the items by
 * the type of their config into range weapon, melee weapon and the rest.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>Calculates a unit's numbers from its config, level and equipment.</summary>
public sealed class UnitPropertiesProviderFactory
{
    /// <summary>For menus, where no battle changes anything.</summary>
    public UnitPropertiesProvider Create(UnitConfig config, int level, IReadOnlyCollection<EquipmentDto> equipments) =>
        Create(config, new UnitPropertyModificationRepository(), level, equipments);

    public UnitPropertiesProvider Create(
        UnitConfig config, UnitNetworkPropertyModifications propertyModifications, int level, IReadOnlyCollection<EquipmentDto> equipments) =>
        Create(config, propertyModifications.Modifications, level, equipments);

    public UnitPropertiesProvider Create(
        UnitConfig config, IReadOnlyUnitPropertyModificationRepository modifications, int level, IReadOnlyCollection<EquipmentDto> equipments)
    {
        var provider = new UnitPropertiesProvider(config, modifications);
        provider.SetUnitLevel(level);
        // The first range weapon in the collection wins and further ones are ignored; without one,
        // null is passed.
        provider.SetRangeWeapon(equipments.Where(item => item.Config is IRangeWeapon).Select(item =>
            new UpgradeableRangeWeaponWrapper((IRangeWeapon)item.Config, item.RarityProperties, item.Rarity, item.Level)).FirstOrDefault());
        provider.SetMeleeWeapon(equipments.Where(item => item.Config is IMeleeWeapon).Select(item =>
            new UpgradeableMeleeWeaponWrapper((IMeleeWeapon)item.Config, item.RarityProperties, item.Rarity, item.Level)).FirstOrDefault());
        // This query is lazy: a wrapper is created when the sequence is enumerated, not here.
        provider.SetEquipment(equipments.Where(item => item.Config is not IWeapon).Select(item =>
            new UpgradeableEquipmentWrapper(item.Rarity, item.Level, item.RarityProperties)));
        return provider;
    }
}
