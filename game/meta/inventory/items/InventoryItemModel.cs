namespace Vortane.Meta.Features.Inventory.Common.Model;

/// <summary>An item that the player owns. It is immutable: a changed item replaces it under the same identifier.</summary>
public abstract class InventoryItemModel(string id)
{
    public string Id { get; } = id;
}

/// <inheritdoc/>
public abstract class InventoryItemModel<TConfig>(string id, TConfig config) : InventoryItemModel(id)
{
    public TConfig Config { get; } = config;
}
