namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>Adds the modifications of the worn items, except the weapons.</summary>
public sealed class UnitPropertiesEquipmentModifier(IUnitPropertyModificationRepository modifications)
{
    /// <summary>Adds to the existing ones: clearing here would recalculate all sources, and change some values.</summary>
    public void SetEquipment(IEnumerable<IUpgradeableEquipment> items)
    {
        foreach (var item in items)
            EquipmentRarityPropertiesUtils.ApplyModifications(modifications, item.RarityProperties, item.Rarity, item.Level);
    }
}
