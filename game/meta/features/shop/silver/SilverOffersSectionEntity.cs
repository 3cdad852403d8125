/*
 * Saved form of the silver section, matched to the config by Id.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SilverOffersSectionEntity
{
    public DateTime UpdateTimestamp;
    public SilverOfferEntity[]? Offers;
}

public sealed class SilverOfferEntity : PosterOfferEntity;
