namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>The only class that reads and writes balances in the online inventory.</summary>
public sealed class CurrencyRepository(IOnlineInventory inventory)
{
    private const int PageSize = 20;

    public async IAsyncEnumerable<CurrencyEntity> GetAllAsync()
    {
        for (var page = await inventory.GetBalances(); ; page = await inventory.GetBalances(page.Next, PageSize))
        {
            foreach (var balance in page.Entries)
                yield return new CurrencyEntity(balance.Currency, balance.Count);
            if (page.Next is null)
                yield break;
        }
    }

    /// <summary>Sets the whole balance, not a difference.</summary>
    public Task SetAsync(CurrencyEntity currency) => inventory.SetBalance(currency.Id, currency.Count);
}
