namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>Leads one kind of item to the online inventory and back.</summary>
public interface IInventoryItemConverter<TModel>
{
    InventoryItemEntity ConvertToEntity(TModel model);

    TModel ConvertToModel(InventoryItemEntity entity);
}
