/*
 * Defines the stored form of the slots; products are kept as ids and looked up in the config.
 */
namespace Vortane.Meta.Features.Shop;

public sealed class DailyOffersSectionEntity
{
    public DateTime UpdateTimestamp;
    public DailyOfferEntity[]? Offers;
}

public sealed class DailyOfferEntity
{
    public string Id = "";
    public string Product = "";
    public string[]? PreviousProducts;
    public bool Purchased;
}
