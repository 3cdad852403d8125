namespace Vortane.Core.UI.Screens;

/// <summary>What an item gains by a new rarity.</summary>
/// <param name="HasMainProperty">Whether the two main properties exist.</param>
/// <param name="PersistentProperty">What the new rarity adds, if anything.</param>
internal readonly record struct EquipmentMergeChange(
    bool HasMainProperty, UnitPropertyModification OldMainProperty, UnitPropertyModification NewMainProperty, UnitPropertyModification? PersistentProperty)
{
    /// <param name="level">The level of the slot for such items, which increases the values.</param>
    public static EquipmentMergeChange Of(EquipmentItemConfig config, EntityRarity oldRarity, EntityRarity newRarity, int level)
    {
        var properties = config.RarityProperties;
        var oldMain = EquipmentRarityPropertiesUtils.GetMainEquipmentRarityProperty(properties, oldRarity);
        var newMain = EquipmentRarityPropertiesUtils.GetMainEquipmentRarityProperty(properties, newRarity);
        var persistent = properties.FirstOrDefault(entry => entry.Rarity == newRarity)?.PersistentProperty ?? default;
        return new(
            oldMain.IsValid && newMain.IsValid, oldMain.GetLevelUnitPropertyModification(level), newMain.GetLevelUnitPropertyModification(level),
            persistent.IsValid ? persistent.GetLevelUnitPropertyModification(level) : null);
    }
}
