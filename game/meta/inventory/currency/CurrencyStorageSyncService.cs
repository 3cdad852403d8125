/*
 * Takes the changed identifiers from the storage and writes their current balances at the same
 * time.
 */
namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>Writes the balances that have changed.</summary>
public sealed class CurrencyStorageSyncService(CurrencyStorage storage, CurrencyRepository repository) : DataSyncService
{
    protected internal override bool HasChanges => storage.Changes.Count > 0;

    protected override async Task SyncAsync()
    {
        if (!HasChanges)
            return;
        // Cleared before the first write, so a change made while writing is marked anew.
        var batch = storage.Changes.ToArray();
        storage.Changes.Clear();
        try
        {
            await Task.WhenAll(batch.Select(id => repository.SetAsync(new CurrencyEntity(id, storage.Get(id)))));
        }
        catch
        {
            // One failure marks the whole batch again; repeating a write is fine because it sets a
            // whole balance.
            storage.Changes.UnionWith(batch);
            throw;
        }
    }
}
