namespace Vortane.Meta.Features.Shop;

/// <summary>One of the products that a slot of the daily offers can show.</summary>
public sealed class OfferProductConfig
{
    [field: Authored] public RewardableEntityQuantity<RewardableEntityConfig> Entity { get; init; } = null!;

    [field: Authored] public Price Price { get; init; } = null!;

    [field: Authored] public DiscountData Discount { get; init; } = new(OfferDiscountType.Regular, 50);

    /// <summary>Products with the same identifier count as one.</summary>
    public string Id => Entity.Entity.Id;
}
