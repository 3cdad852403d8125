/*
 * Pairs the identifier of one currency with an amount of it.
 */
namespace Vortane.Meta.Features.Inventory.Currency;

public interface IPrice
{
    string CurrencyId { get; }
    long Count { get; }
}
