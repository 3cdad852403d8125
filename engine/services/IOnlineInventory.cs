namespace Engine;

/// <summary>
/// The items and balances of the signed-in player. Repeating a write does no harm: callers repeat a whole batch when
/// one part of it failed.
/// </summary>
public interface IOnlineInventory
{
    const int UsualPage = 20;

    /// <param name="after">The <see cref="Page{T}.Next"/> of the page before.</param>
    Task<Page<OnlineItem>> GetItems(string? after = null, int count = UsualPage);

    Task AddItem(string id, string definition, object? data);

    Task UpdateItem(string id, object? data);

    Task DeleteItem(string id);

    /// <inheritdoc cref="IOnlineData.SetAside"/>
    Task SetItemAside(string id);

    Task<Page<OnlineBalance>> GetBalances(string? after = null, int count = UsualPage);

    Task SetBalance(string currency, long count);
}

/// <summary>An item by its own identifier, with that of the definition that it is made from.</summary>
public sealed record OnlineItem(string Id, string Definition, StoredJson Data);

public sealed record OnlineBalance(string Currency, long Count);

/// <summary>Part of a list; without <see cref="Next"/> it is the last one.</summary>
public sealed record Page<T>(IReadOnlyList<T> Entries, string? Next);
