namespace Vortane.Meta.Features.Shop;

/// <summary>Several products together, for an advertisement.</summary>
public sealed class SetOfferConfig : OfferConfig, INormalised
{
    public const int ProductsLimit = 4;

    [field: Authored] public List<RewardableEntityQuantity<RewardableEntityConfig>> Products { get; init; } = new(ProductsLimit);

    [field: Authored] public FlagData Benefit { get; init; } = new(OfferFlagType.Red, 450);

    /// <summary>Sets have no price, so nothing else works.</summary>
    [field: Authored] public PurchaseMethod PurchaseMethod { get; init; } = PurchaseMethod.Advertising;

    /// <summary>In a period.</summary>
    [field: Authored] public int PurchaseLimit { get; init; } = 3;

    void INormalised.Normalise(string address) => Products.CutTo(ProductsLimit);
}
