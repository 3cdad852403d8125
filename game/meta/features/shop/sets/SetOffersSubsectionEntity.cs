/*
 * Saved form of one group of sets: its timestamp and each set's purchases left.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class SetOffersSubsectionEntity
{
    public DateTime UpdateTimestamp;
    public SetOfferEntity[]? Offers;
}

public sealed class SetOfferEntity
{
    public string Id = "";
    public int PurchaseLeft;
}
