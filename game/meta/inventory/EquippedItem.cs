namespace Vortane.Meta.Features.Inventory.DTO;

/// <summary>An item with the level of the slot that it is in.</summary>
public readonly record struct EquippedItem(int Level, EquipmentItemModel Model);
