namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>Came from the online inventory and is read now.</summary>
public sealed class DeserializableDataContainer(StoredJson data) : IInventoryItemEntityDataContainer
{
    public T? GetAs<T>() => data.As<T>();
}
