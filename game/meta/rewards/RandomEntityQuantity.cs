namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>A number of items that are drawn when they are granted.</summary>
public sealed class RandomEntityQuantity
{
    [field: Authored] public RandomEntityConfig? Entity { get; init; }

    [field: Authored] public int Quantity { get; init; }
}
