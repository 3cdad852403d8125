namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>An item in the rarity and with the level that its owner has brought it to.</summary>
public sealed class UpgradeableEquipmentWrapper(EntityRarity rarity, int level, IReadOnlyList<EquipmentRarityPropertiesConfig> rarityProperties) : IUpgradeableEquipment
{
    public EntityRarity Rarity { get; } = rarity;
    public int Level { get; } = level;
    public IReadOnlyList<EquipmentRarityPropertiesConfig> RarityProperties { get; } = rarityProperties;
}
