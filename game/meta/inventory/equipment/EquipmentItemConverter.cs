namespace Vortane.Meta.Features.Inventory.Equipment;

/// <summary>The stored data of an item, besides its config.</summary>
public struct EquipmentItemEntityData
{
    public EntityRarity Rarity;
}

public sealed class EquipmentItemConverter(EquipmentItemFactory factory) : IInventoryItemConverter<EquipmentItemModel>
{
    public InventoryItemEntity ConvertToEntity(EquipmentItemModel model) =>
        new(model.Id, model.Config.Id, new RawDataContainer(new EquipmentItemEntityData { Rarity = model.Rarity }));

    public EquipmentItemModel ConvertToModel(InventoryItemEntity entity)
    {
        var item = factory.Create(entity.Id, entity.ConfigId, entity.DataContainer.GetAs<EquipmentItemEntityData>().Rarity);
        // Without stored data, or with an impossible value, the item has the rarity of its config.
        return item.Rarity == EntityRarity.None || !Enum.IsDefined(item.Rarity) ? factory.Create(item.Id, item.Config.Id, item.Config.Rarity) : item;
    }
}
