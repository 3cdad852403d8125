namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>What a new player has in his pockets.</summary>
public sealed class StartBalancesConfig : Asset
{
    [field: Authored] public Price[] Balances { get; init; } = [];
}
