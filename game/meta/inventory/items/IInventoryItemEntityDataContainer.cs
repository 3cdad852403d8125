namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>The data of a single item, such as its level.</summary>
public interface IInventoryItemEntityDataContainer
{
    T? GetAs<T>();
}
