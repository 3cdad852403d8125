/*
 * Silver offer config that needs a price only when it shows one.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SilverOfferConfig : PosterOfferConfig
{
    protected override bool NeedsPrice => ShowPrice;
}
