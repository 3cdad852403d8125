namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>What is special about one item, such as its level.</summary>
public interface IInventoryItemEntityDataContainer
{
    T? GetAs<T>();
}
