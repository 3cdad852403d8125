/*
 * Gives gold offers a config type of their own, with PosterOfferConfig's content.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class GoldOfferConfig : PosterOfferConfig;
