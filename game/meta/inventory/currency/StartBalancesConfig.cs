namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>The balances that a new player starts with.</summary>
public sealed class StartBalancesConfig : Asset
{
    [field: Authored] public Price[] Balances { get; init; } = [];
}
