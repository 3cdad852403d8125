/*
 * Holds the variants of the beginners' gift and one purchased flag for all of them, so taking one
 * variant closes the others. Only the flag is stored.
 */
namespace Vortane.Meta.Features.Shop;

public interface IBannerOfferVariantModel : IOfferModel
{
    IReadOnlyList<EntityQuantity<IRewardable>> Products { get; }

    int Benefit { get; }
}

public sealed class BannerOfferVariantModel(BannerOfferVariantConfig config) : OfferModel(config.Id), IBannerOfferVariantModel
{
    public IReadOnlyList<EntityQuantity<IRewardable>> Products { get; } = config.Products.ToProducts();

    public int Benefit { get; } = config.Benefit;
}

public sealed class BannerOfferModel : IChangeable
{
    /// <summary>
    /// When it is set during play, the variants stay in the list; they are left out from the next
    /// start on.
    /// </summary>
    public bool IsPurchased { get; set; }

    /// <summary>Empty when the player had bought one of them before this start.</summary>
    public List<BannerOfferVariantModel> Variants { get; set; } = [];

    public bool IsDirty { get; set; }

    /// <summary>
    /// An unknown id throws, so callers never get null.
    /// </summary>
    public BannerOfferVariantModel GetVariant(string id) =>
        Variants.Find(variant => variant.Id == id) ?? throw new InvalidOperationException($"The banner offer has no variant '{id}'.");
}
