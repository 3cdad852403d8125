using System.Text.Json;

namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>Brings what the player owns of one kind of item into the game and writes its changes.</summary>
public sealed class InventoryItemStorageSyncService<TModel>(
    InventoryItemStorage<TModel> storage, InventoryItemRepository repository, IInventoryItemConverter<TModel> converter) : DataSyncService
    where TModel : InventoryItemModel
{
    protected internal override bool HasChanges => storage.Changes.Count > 0;

    /// <summary>An item whose details can't be read is as good as new; they are set aside.</summary>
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

        // Before anything else can fail: a second start of the game would find them gone.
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
