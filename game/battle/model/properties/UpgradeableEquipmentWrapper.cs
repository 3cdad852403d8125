/*
 * Carries the rarity, level and rarity properties of an item that is not a weapon, as
 * UnitPropertiesProviderFactory passes them on; they are set once, at construction.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>An item with its present rarity and level.</summary>
public sealed class UpgradeableEquipmentWrapper(EntityRarity rarity, int level, IReadOnlyList<EquipmentRarityPropertiesConfig> rarityProperties) : IUpgradeableEquipment
{
    public EntityRarity Rarity { get; } = rarity;
    public int Level { get; } = level;
    public IReadOnlyList<EquipmentRarityPropertiesConfig> RarityProperties { get; } = rarityProperties;
}
