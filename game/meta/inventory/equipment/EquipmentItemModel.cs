namespace Vortane.Meta.Features.Inventory.Equipment.Model;

/// <summary>An item that the player owns.</summary>
public sealed class EquipmentItemModel(string id, EquipmentItemConfig config, EntityRarity rarity) : InventoryItemModel<EquipmentItemConfig>(id, config)
{
    public EntityRarity Rarity { get; } = rarity;
}
