using System.Text.Json;

namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>Loads the player's items of one kind and writes their changes.</summary>
public sealed class InventoryItemStorageSyncService<TModel>(
    InventoryItemStorage<TModel> storage, InventoryItemRepository repository, IInventoryItemConverter<TModel> converter) : DataSyncService
    where TModel : InventoryItemModel
{
    protected internal override bool HasChanges => storage.Changes.Count > 0;

    /// <summary>An item with unreadable details is loaded with those of a new one; the unreadable ones are set aside.</summary>
    public async Task LoadAsync(IEnumerable<InventoryItemEntity> items)
    {
        var (models, damaged) = (new List<TModel>(), new List<InventoryItemEntity>());
        foreach (var item in items)
        {
            try
            {
                models.Add(converter.ConvertToModel(item));
            }
            catch (JsonException failure)
            {
                World.Current.Log.Exception(failure, item.Id);
                damaged.Add(item with { DataContainer = new DeserializableDataContainer(default) });
            }
        }

        storage.Init(models);
        foreach (var item in damaged)
        {
            await repository.SetAsideAsync(item.Id);
            storage.Add(converter.ConvertToModel(item));
        }

        // Written before anything else can fail: otherwise a second start of the game would not find them any more.
        await SyncAsync();
    }

    protected override async Task SyncAsync()
    {
        var writes = storage.TakeChanges().Select(change => (Change: change, Task: WriteAsync(change.Key, change.Value))).ToArray();
        try
        {
            await Task.WhenAll(writes.Select(write => write.Task));
        }
        catch
        {
            // Only the failed ones: an item that was added and has been removed meanwhile must also be removed in the
            // online inventory.
            storage.Restore(writes.Where(write => !write.Task.IsCompletedSuccessfully).Select(write => write.Change));
            throw;
        }
    }

    private async Task WriteAsync(string id, InventoryItemStorage<TModel>.ChangeType change)
    {
        if (change == InventoryItemStorage<TModel>.ChangeType.Remove)
        {
            await repository.DeleteAsync(id);
        }
        else if (storage.TryGet(id, out var model))
        {
            var item = converter.ConvertToEntity(model);
            await (change == InventoryItemStorage<TModel>.ChangeType.Add ? repository.AddAsync(item) : repository.UpdateAsync(item));
        }
    }
}
