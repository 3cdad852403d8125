namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>Writes the changes of one kind of item.</summary>
public sealed class InventoryItemStorageSyncService<TModel>(
    InventoryItemStorage<TModel> storage, InventoryItemRepository repository, IInventoryItemConverter<TModel> converter) : DataSyncService
    where TModel : InventoryItemModel
{
    protected internal override bool HasChanges => storage.Changes.Count > 0;

    protected override async Task SyncAsync()
    {
        var writes = storage.TakeChanges().Select(change => (Change: change, Task: WriteAsync(change.Key, change.Value))).ToArray();
        try
        {
            await Task.WhenAll(writes.Select(write => write.Task));
        }
        catch
        {
            // Only what has failed: an item that was added and is removed meanwhile must be removed there too.
            storage.Restore(writes.Where(write => !write.Task.IsCompletedSuccessfully).Select(write => write.Change));
            throw;
        }
    }

    private async Task WriteAsync(string id, InventoryItemStorage<TModel>.ChangeType change)
    {
        if (change == InventoryItemStorage<TModel>.ChangeType.Remove)
            await repository.DeleteAsync(id);
        else if (!storage.TryGet(id, out var model))
            return;
        else if (change == InventoryItemStorage<TModel>.ChangeType.Add)
            await repository.AddAsync(converter.ConvertToEntity(model));
        else
            await repository.UpdateAsync(converter.ConvertToEntity(model));
    }
}
