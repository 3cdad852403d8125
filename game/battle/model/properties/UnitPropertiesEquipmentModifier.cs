namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>Writes down what the worn items give, but for the weapons.</summary>
public sealed class UnitPropertiesEquipmentModifier(IUnitPropertyModificationRepository modifications)
{
    /// <summary>Adds to what is there: clearing here would fold all sources anew, and some values with them.</summary>
    public void SetEquipment(IEnumerable<IUpgradeableEquipment> items)
    {
        foreach (var item in items)
            EquipmentRarityPropertiesUtils.ApplyModifications(modifications, item.RarityProperties, item.Rarity, item.Level);
    }
}
