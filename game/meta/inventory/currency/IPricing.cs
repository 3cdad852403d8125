namespace Vortane.Meta.Features.Inventory.Currency;

/// <summary>What something costs, in one or several currencies.</summary>
public interface IPricing
{
    IPrice[] Prices { get; }
}
