namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>Converts one kind of item for the online inventory and back.</summary>
public interface IInventoryItemConverter<TModel>
{
    InventoryItemEntity ConvertToEntity(TModel model);

    TModel ConvertToModel(InventoryItemEntity entity);
}
