namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>A balance at the time when it was read.</summary>
public sealed record CurrencyModel(CurrencyConfig Config, long Count)
{
    public string Id => Config.Id;
}

/// <summary>A balance in the online inventory.</summary>
public readonly record struct CurrencyEntity(string Id, long Count);
