namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>Data from the online inventory, to be deserialized.</summary>
public sealed class DeserializableDataContainer(StoredJson data) : IInventoryItemEntityDataContainer
{
    public T? GetAs<T>() => data.As<T>();
}
