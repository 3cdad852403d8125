namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>An item as the online inventory knows it.</summary>
/// <param name="Id">Of this one item.</param>
/// <param name="ConfigId">Of what it is.</param>
public readonly record struct InventoryItemEntity(string Id, string ConfigId, IInventoryItemEntityDataContainer DataContainer);
