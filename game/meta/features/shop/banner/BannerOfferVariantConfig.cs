/*
 * Describes one variant of the beginners' gift: its products and the number shown with it.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class BannerOfferVariantConfig : OfferConfig, INormalised
{
    public const int ProductsLimit = 8;

    [Authored] private List<RewardableEntityQuantity<RewardableEntityConfig>> _products = new(ProductsLimit);

    /// <summary>The number on its flag.</summary>
    [field: Authored] public int Benefit { get; init; }

    public IReadOnlyList<RewardableEntityQuantity<RewardableEntityConfig>> Products => _products;

    /// <summary>
    /// Cuts the list to its first eight products. A ninth product in the asset would be dropped
    /// without a message.
    /// </summary>
    void INormalised.Normalise(string address) => _products.CutTo(ProductsLimit);
}
