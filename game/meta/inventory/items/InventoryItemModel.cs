namespace Vortane.Meta.Features.Inventory.Common.Model;

/// <summary>Something that the player owns. It never changes: a changed one takes its place under the same identifier.</summary>
public abstract class InventoryItemModel(string id)
{
    public string Id { get; } = id;
}

/// <inheritdoc/>
public abstract class InventoryItemModel<TConfig>(string id, TConfig config) : InventoryItemModel(id)
{
    public TConfig Config { get; } = config;
}
