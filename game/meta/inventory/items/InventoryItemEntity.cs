namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>An item in the online inventory.</summary>
/// <param name="Id">The identifier of this single item.</param>
/// <param name="ConfigId">The identifier of its config.</param>
public readonly record struct InventoryItemEntity(string Id, string ConfigId, IInventoryItemEntityDataContainer DataContainer);
