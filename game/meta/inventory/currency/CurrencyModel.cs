namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>A balance as it was when it was asked for.</summary>
public sealed record CurrencyModel(CurrencyConfig Config, long Count)
{
    public string Id => Config.Id;
}

/// <summary>A balance as the online service knows it.</summary>
public readonly record struct CurrencyEntity(string Id, long Count);
