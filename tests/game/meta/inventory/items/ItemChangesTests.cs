/*
 * Puts item changes through the storage and its sync service and compares the writes that reach a
 * fake inventory. `Do` turns a row's text into storage changes, and the inventory records each
 * attempted write, failed ones included, and lets further changes happen while the first write is
 * under way. Each row is synced twice, first with the chosen writes failing and then with none
 * failing. The expected text therefore holds the attempts of both passes in order.
 */
namespace Vortane.Tests;

/// <summary>What is saved of an item after several changes, also when some of the writes fail.</summary>
public sealed class ItemChangesTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _writes = [];
    private readonly InventoryItemStorage<Item> _storage = new();
    private readonly InventoryItemStorageSyncService<Item> _service;
    private Func<string, bool> _fails = _ => false;
    /// <summary>
    /// Runs inside the first write and is replaced by an empty action just before, so a row's later
    /// changes happen once.
    /// </summary>
    private Action _meanwhile = () => { };

    public ItemChangesTests()
    {
        _storage.Init([new Item("old", 0)]);
        _service = new(_storage, new InventoryItemRepository(new Inventory(this)), new Converter());
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// In the row "add:a", "add", "update:a", the first pass tries "add a 0" and fails while a
    /// rises to level 1. The second pass then writes a single "add a 1", with no update after it.
    /// </summary>
    [Theory]
    [InlineData("add:a update:a", "", "", "add a 1")]
    [InlineData("add:a remove:a", "", "", "")]
    [InlineData("update:old remove:old", "", "", "delete old")]
    [InlineData("remove:nobody", "", "", "")]
    [InlineData("add:a", "", "update:a", "add a 0, update a 1")]
    [InlineData("add:a", "add", "update:a", "add a 0, add a 1")]
    [InlineData("add:a", "add", "remove:a", "add a 0")]
    [InlineData("update:old", "update", "", "update old 1, update old 1")]
    [InlineData("update:old", "update", "remove:old", "update old 1, delete old")]
    [InlineData("add:a remove:old", "delete", "remove:a", "add a 0, delete old, delete old, delete a")]
    public async Task AreWritten(string changes, string failing, string meanwhile, string expected)
    {
        using var entered = _world.Enter();
        Do(changes);
        // The empty text is ruled out first because every string starts with it, which would make
        // all writes fail.
        _fails = write => failing != "" && write.StartsWith(failing);
        _meanwhile = () => Do(meanwhile);
        try
        {
            await _service.ForceSyncAsync();
        }
        catch (IOException)
        {
            Assert.NotEqual("", failing);
        }

        _service.StopSync();
        _fails = _ => false;
        await _service.ForceSyncAsync();
        Assert.Equal(expected, string.Join(", ", _writes));
        Assert.Empty(_storage.Changes);
    }

    /// <summary>
    /// An update reads the stored level and adds one, so "update:old" takes old from 0 to 1; the
    /// item must be stored by then. An empty text changes nothing.
    /// </summary>
    private void Do(string changes)
    {
        foreach (var change in changes.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var id = change.Split(':')[1];
            if (change.StartsWith("add"))
                _storage.Add(new Item(id, 0));
            else if (change.StartsWith("update"))
                _storage.Update(new Item(id, _storage.Get(id).Level + 1));
            else
                _storage.Remove(id);
        }
    }

    private sealed class Item(string id, int level) : InventoryItemModel(id)
    {
        public int Level { get; } = level;
    }

    private sealed class Converter : IInventoryItemConverter<Item>
    {
        public InventoryItemEntity ConvertToEntity(Item model) => new(model.Id, "item", new RawDataContainer(model.Level));

        public Item ConvertToModel(InventoryItemEntity entity) => new(entity.Id, entity.DataContainer.GetAs<int>());
    }

    private sealed class Inventory(ItemChangesTests test) : IOnlineInventory
    {
        public Task AddItem(string id, string definition, object? data) => Write($"add {id} {data}");

        public Task UpdateItem(string id, object? data) => Write($"update {id} {data}");

        public Task DeleteItem(string id) => Write($"delete {id}");

        public Task SetItemAside(string id) => throw new NotSupportedException();

        public Task<Page<OnlineItem>> GetItems(string? after, int count) => throw new NotSupportedException();

        public Task<Page<OnlineBalance>> GetBalances(string? after, int count) => throw new NotSupportedException();

        public Task SetBalance(string currency, long count) => throw new NotSupportedException();

        private Task Write(string what)
        {
            test._writes.Add(what);
            // The outcome is settled before the further changes run, so they cannot alter whether
            // this write fails.
            var fails = test._fails(what);
            var meanwhile = test._meanwhile;
            test._meanwhile = () => { };
            meanwhile();
            return fails ? Task.FromException(new IOException("The line is dead.")) : Task.CompletedTask;
        }
    }
}
