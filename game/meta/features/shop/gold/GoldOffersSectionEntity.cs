/*
 * Saved form of the gold section, whose offers are matched to the config by Id.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class GoldOffersSectionEntity
{
    public bool PurchaseBonusActive;
    public DateTime UpdateTimestamp;
    public GoldOfferEntity[]? Offers;
}

public sealed class GoldOfferEntity : PosterOfferEntity;
