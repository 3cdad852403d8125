/*
 * Joins the pages of the online inventory into one stream and passes single changes on to it. Data
 * that was read stays raw until a converter asks for it with GetAs.
 */
namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>The only class that reads and writes items in the online inventory.</summary>
public sealed class InventoryItemRepository(IOnlineInventory inventory)
{
    private const int PageSize = 20;

    public async IAsyncEnumerable<InventoryItemEntity> GetAllAsync()
    {
        // Pages are requested only as the caller enumerates. The last one has no Next, and its
        // entries are returned before the loop ends.
        for (var page = await inventory.GetItems(); ; page = await inventory.GetItems(page.Next, PageSize))
        {
            foreach (var item in page.Entries)
                yield return CreateEntity(item);
            if (page.Next is null)
                yield break;
        }
    }

    public Task AddAsync(InventoryItemEntity entity) => inventory.AddItem(entity.Id, entity.ConfigId, entity.DataContainer.GetAs<object>());

    /// <summary>
    /// The config's identifier is not sent, so an update changes only the item's data.
    /// </summary>
    public Task UpdateAsync(InventoryItemEntity entity) => inventory.UpdateItem(entity.Id, entity.DataContainer.GetAs<object>());

    public Task DeleteAsync(string id) => inventory.DeleteItem(id);

    public Task SetAsideAsync(string id) => inventory.SetItemAside(id);

    private static InventoryItemEntity CreateEntity(OnlineItem item) => new(item.Id, item.Definition, new DeserializableDataContainer(item.Data));
}
