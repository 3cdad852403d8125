/*
 * Defines the stored form of the cases, matched to the config by id.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class CaseOffersSectionEntity
{
    public CaseOfferEntity[]? Offers;
}

public sealed class CaseOfferEntity
{
    public string Id = "";
    public DateTime FreeDrawUseTimestamp;
    public int TotalDrawsCount;
}
