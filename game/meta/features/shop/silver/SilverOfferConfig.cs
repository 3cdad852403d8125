namespace Vortane.Meta.Features.Shop;

public sealed class SilverOfferConfig : PosterOfferConfig;
