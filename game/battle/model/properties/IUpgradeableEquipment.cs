namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Providing;

/// <summary>Something worn that grows with its rarity and with the level of its slot.</summary>
public interface IUpgradeableEquipment
{
    EntityRarity Rarity { get; }
    int Level { get; }

    /// <summary>In ascending rarity.</summary>
    IReadOnlyList<EquipmentRarityPropertiesConfig> RarityProperties { get; }
}
