namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties;

/// <summary>The properties of an item at a rarity and a level.</summary>
public static class EquipmentRarityPropertiesUtils
{
    /// <summary>
    /// The main property is that of the highest rarity reached which has one. Second properties come from all rarities
    /// reached, but for each property only from the highest that gives it.
    /// </summary>
    public static void ApplyModifications(
        IUnitPropertyModificationRepository modifications, IReadOnlyList<EquipmentRarityPropertiesConfig> rarityProperties, EntityRarity rarity, int level)
    {
        var applied = new HashSet<UnitProperty>();
        for (var i = rarityProperties.Count - 1; i >= 0; i--)
        {
            var persistent = rarityProperties[i].PersistentProperty;
            if (rarityProperties[i].Rarity <= rarity && persistent.IsValid && applied.Add(persistent.Property.Property))
                modifications.Apply(persistent.GetLevelUnitPropertyModification(level));
        }

        if (GetMainEquipmentRarityProperty(rarityProperties, rarity) is { IsValid: true } main)
            modifications.Apply(main.GetLevelUnitPropertyModification(level));
    }

    /// <summary>The empty one if no reached rarity has any.</summary>
    public static EquipmentPropertyModificationConfig GetMainEquipmentRarityProperty(
        IReadOnlyList<EquipmentRarityPropertiesConfig> rarityProperties, EntityRarity rarity)
    {
        for (var i = rarityProperties.Count - 1; i >= 0; i--)
        {
            if (rarityProperties[i].Rarity <= rarity && rarityProperties[i].MainProperty.IsValid)
                return rarityProperties[i].MainProperty;
        }

        return default;
    }
}
