/*
 * Reads and writes the item and balance rows of whichever player LocalAccounts has signed in; each
 * method takes that player before it waits, and fails if there is none. Both lists go through
 * ReadPage, which uses SQLite's rowid as order and as page marker. Writes therefore update
 * existing rows in place, which keeps their rowid. Start balances are never written here, only
 * merged into the last page of balances.
 */
using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>
/// Stores the player's items and balances in the profile's file on this machine, in the order in which they were
/// received.
/// </summary>
public sealed class LocalInventory(ProfileFile file, ServiceLine line, LocalAccounts accounts) : LocalService(file, line), IOnlineInventory
{
    /// <summary>What a player has of a currency before anything of it was written, by its identifier.</summary>
    public IReadOnlyDictionary<string, long> StartBalances { get; set; } = new Dictionary<string, long>();

    public async Task<Page<OnlineItem>> GetItems(string? after = null, int count = IOnlineInventory.UsualPage)
    {
        var player = accounts.SignedIn;
        // Column 0 is the rowid and column 1 the player, so the item's own columns start at 2. The
        // numbers depend on the column order of the table.
        return await Call(db => ReadPage(db, "items", player, after, count,
            row => new OnlineItem(row.GetString(2), row.GetString(3), new StoredJson(row.GetString(4)))));
    }

    public async Task AddItem(string id, string definition, object? data)
    {
        var player = accounts.SignedIn;
        // Written out before the wait, so later changes to the object don't reach the file.
        var json = Json.Write(data);
        // Adding an existing item overwrites its definition and data but keeps its place in the
        // list, so a repeated batch leaves no duplicates.
        await Change(db => db.Run(
            "INSERT INTO items VALUES ($0, $1, $2, $3) ON CONFLICT DO UPDATE SET definition = $2, json = $3", player, id, definition, json));
    }

    public async Task UpdateItem(string id, object? data)
    {
        var player = accounts.SignedIn;
        var json = Json.Write(data);
        await Change(db =>
        {
            // No changed row means that the player doesn't have the item; unlike AddItem, this
            // doesn't create it.
            if (db.Run("UPDATE items SET json = $2 WHERE player = $0 AND id = $1", player, id, json) == 0)
                throw new ServiceException(ServiceException.NotFound, $"The player has no item {id}. Add it first.");
        });
    }

    public async Task DeleteItem(string id)
    {
        var player = accounts.SignedIn;
        await Change(db => db.Run("DELETE FROM items WHERE player = $0 AND id = $1", player, id));
    }

    public Task SetItemAside(string id) => SetAside("items", "id", accounts.SignedIn, id);

    public async Task<Page<OnlineBalance>> GetBalances(string? after = null, int count = IOnlineInventory.UsualPage)
    {
        var player = accounts.SignedIn;
        return await Call(db =>
        {
            var page = ReadPage(db, "balances", player, after, count, row => new OnlineBalance(row.GetString(2), row.GetInt64(3)));
            if (page.Next is not null)
                return page;
            // Asks for the currencies of all pages, not just this one, or a start balance would
            // reappear for a currency listed earlier. A written balance of 0 also replaces the
            // start balance. The last page can hold more than count entries.
            var written = db.ReadAll("SELECT currency FROM balances WHERE player = $0", row => row.GetString(0), player);
            return page with { Entries = [.. page.Entries, .. StartBalances.ExceptBy(written, start => start.Key).Select(start => new OnlineBalance(start.Key, start.Value))] };
        });
    }

    public async Task SetBalance(string currency, long count)
    {
        var player = accounts.SignedIn;
        await Change(db => db.Run(
            "INSERT INTO balances VALUES ($0, $1, $2) ON CONFLICT DO UPDATE SET count = $2", player, currency, count));
    }

    private static Page<T> ReadPage<T>(SqliteConnection db, string table, string player, string? after, int count, Func<SqliteDataReader, T> entry)
    {
        // One more than asked for only tells that there is another page.
        var rows = db.ReadAll(
            $"SELECT rowid, * FROM {table} WHERE player = $0 AND rowid > $1 ORDER BY rowid LIMIT $2",
            row => (Place: row.GetString(0), Entry: entry(row)),
            player, long.Parse(after ?? "0"), count + 1);
        // With a count of 20, a 21st row is dropped and Next becomes the rowid of the 20th, after
        // which the next page starts. With exactly 20 rows Next is null.
        return new Page<T>([.. rows.Take(count).Select(row => row.Entry)], rows.Count > count ? rows[count - 1].Place : null);
    }
}
