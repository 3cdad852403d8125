namespace Vortane.Meta.Features.Shop;

/// <summary>A gift for beginners, available once, in one of several variants.</summary>
public sealed class BannerOfferConfig : Asset, INormalised
{
    public const int VariantsLimit = 3;

    [Authored] private List<BannerOfferVariantConfig> _variants = new(VariantsLimit);

    public IReadOnlyList<BannerOfferVariantConfig> Variants => _variants;

    void INormalised.Normalise(string address) => _variants.CutTo(VariantsLimit);
}
