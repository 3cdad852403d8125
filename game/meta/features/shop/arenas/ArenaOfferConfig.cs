/*
 * Describes a gift that is tied to a campaign mission and has no price of its own.
 */
namespace Vortane.Meta.Features.Shop;

/// <summary>A gift for having reached a mission.</summary>
public sealed class ArenaOfferConfig : OfferConfig, INormalised
{
    public const int ProductsLimit = 4;

    [Authored] private List<RewardableEntityQuantity<RewardableEntityConfig>> _products = new(ProductsLimit);

    [field: Authored] public MissionConfig Mission { get; init; } = null!;

    public IReadOnlyList<RewardableEntityQuantity<RewardableEntityConfig>> Products => _products;

    [field: Authored] public FlagData Benefit { get; init; } = new(OfferFlagType.Red, 800);

    /// <summary>
    /// Keeps the first four products at most. The capacity given to the list above limits nothing
    /// by itself, so this cut enforces the limit.
    /// </summary>
    void INormalised.Normalise(string address) => _products.CutTo(ProductsLimit);
}
