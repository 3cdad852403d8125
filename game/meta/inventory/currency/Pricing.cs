/*
 * Exposes the authored array as IPrice[] by array covariance, without copying it.
 */
namespace Vortane.Meta.Features.Inventory.Currency;

/// <inheritdoc/>
public sealed class Pricing : IPricing
{
    [field: Authored] public Price[] Prices { get; init; } = [];

    IPrice[] IPricing.Prices => Prices;
}
