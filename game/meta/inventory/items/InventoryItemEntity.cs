namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>An item as the online inventory knows it.</summary>
/// <param name="Id">Of this one item.</param>
/// <param name="ConfigId">Of what it is.</param>
public readonly record struct InventoryItemEntity(string Id, string ConfigId, IInventoryItemEntityDataContainer DataContainer);

/// <summary>What is special about one item, such as its level.</summary>
public interface IInventoryItemEntityDataContainer
{
    T? GetAs<T>();
}

/// <summary>Came from the online inventory and is read now.</summary>
public sealed class DeserializableDataContainer(StoredJson data) : IInventoryItemEntityDataContainer
{
    public T? GetAs<T>() => data.As<T>();
}

/// <summary>Goes there.</summary>
public sealed class RawDataContainer(object? data) : IInventoryItemEntityDataContainer
{
    private readonly object? _data = data;

    public T? GetAs<T>() => (T?)_data;
}
