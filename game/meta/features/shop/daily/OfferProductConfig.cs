namespace Vortane.Meta.Features.Shop;

/// <summary>One of the things that a place of the daily offers may show.</summary>
public sealed class OfferProductConfig
{
    [field: Authored] public RewardableEntityQuantity<RewardableEntityConfig> Entity { get; init; } = null!;

    [field: Authored] public Price Price { get; init; } = null!;

    [field: Authored] public DiscountData Discount { get; init; } = new(OfferDiscountType.Regular, 50);

    /// <summary>Two with the same one count as one.</summary>
    public string Id => Entity.Entity.Id;
}
