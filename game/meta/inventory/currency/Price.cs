/*
 * Takes its identifier from the authored currency config, so Currency must be set before
 * CurrencyId or ToString is used.
 */
namespace Vortane.Meta.Features.Inventory.Currency;

/// <inheritdoc/>
public sealed class Price : IPrice
{
    [field: Authored] public CurrencyConfig Currency { get; init; } = null!;

    [field: Authored] public long Count { get; init; }

    public string CurrencyId => Currency.Id;

    public override string ToString() => $"{Count} {CurrencyId}";
}
