namespace Vortane.Core.UI.Screens.Shop;

/// <param name="chance">Of the whole rarity, from 0 to 1.</param>
public sealed class CaseRarityContentCardData(EntityRarity rarity, float chance, IReadOnlyList<WeightedItem<EquipmentItemConfig>> equipmentItemConfigs)
{
    public EntityRarity rarity = rarity;
    public float chance = chance;
    public IReadOnlyList<WeightedItem<EquipmentItemConfig>> equipmentItemConfigs = equipmentItemConfigs;
}
